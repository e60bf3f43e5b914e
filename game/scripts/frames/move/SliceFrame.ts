import { engine, Node, Sprite, stopTweens, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { reportVideo, watchVideo } from "../../screens/watchVideo";
import { type Cues, loop, type Values, wait, write } from "../shared/cues";
import { StageFrame } from "../shared/StageFrame";

const STRIPS = 600;
/** So many chops in one pass win. */
const ENOUGH = 120;
/** After so many slices one sees what becomes of them. */
const SERVED = 10;
/** Where the pass ends, and how far each chop pushes what is cut off. */
const END = 445;
const PUSH = 3;
/** How long the knife needs if no advert slows it down. */
const SECONDS = 8;
/** How far the knife goes up and down. */
const CHOP: readonly Values[] = [{ y: 31 }, { y: -102 }];

/** A knife passes over a thing once: whoever chops often enough meanwhile has won. An advert halves its speed. */
export abstract class SliceFrame extends StageFrame {
	/** The knife needs so many seconds from the middle to the end. */
	duration = SECONDS;
	/** How often an advert has slowed the knife down. */
	countSpeed = 0;
	/** How often it has chopped. */
	sliceCount = 0;
	/** The knife passes. */
	isStart = false;
	private strips: Node[] = [];

	protected override initData(): void {
		this.cutToStrips();
		engine.scene.on("keydown", this.onKeyDown, this);
	}

	/** Puts strips in the place of the picture, side by side. */
	private cutToStrips(): void {
		const whole = this.thing("ningmeng");
		const from = whole?.get(Sprite)?.picture;
		const layout = this.thing("Layout");
		if (!whole || !from || !layout) return;
		const width = from.width / STRIPS;
		this.strips = Array.from({ length: STRIPS }, (_, i) => {
			const strip = new Node(`strip${i}`);
			strip.setSize(width, from.height);
			const cut = { from, x: i * width, y: 0 };
			strip.add(Sprite).picture = { name: "strip", width, height: from.height, cut };
			strip.setPosition(whole.x + (i + 0.5) * width - from.width / 2, whole.y);
			layout.addChild(strip);
			return strip;
		});
		whole.active = false;
	}

	/** Adds the panel, without a count and without hints, and counts down. */
	override showUI(): void {
		GameApp.uiManager?.addLayer(this.levelConfig, this, 0, 1, () => this.resumeLevel(), false);
	}

	/** Counts down from three; then the knife goes. It can be slowed down at any time. */
	resumeLevel(): void {
		this.hideMask();
		const count = [3, 2, 1].flatMap((left) => [write("Countdown", `${left}`), wait(1)]);
		this.perform([...count, write("Countdown", "")], () => {
			this.isStart = true;
		});
	}

	/** The knife goes. It stands while a menu lies over the scene. */
	private get isGoing(): boolean {
		return this.isStart && !this.isOutOfPlay;
	}

	/** The space key chops, too. */
	onKeyDown(key: string): void {
		if (key === " ") this.click();
	}

	override update(seconds: number): void {
		const knife = this.isGoing ? this.thing("dao") : null;
		if (!knife) return;
		knife.x += (seconds * END) / this.duration;
		if (knife.x < END) return;
		this.isStart = false;
		const missing = ENOUGH - this.sliceCount;
		if (missing > 0) this.end(false, write("sliceCount", `差${missing}片`), loop("ke_ren", "idle3"));
		else this.end(true, loop("ke_ren", "idle2"));
	}

	/** What becomes of every tenth slice that is wanted, from 1. */
	protected abstract serve(number: number): Cues;

	/** One chop. */
	click(): void {
		const knife = this.thing("dao");
		if (!this.isGoing || !knife) return;
		stopTweens(knife);
		const [up, down] = CHOP;
		tween(knife).to(0.03, up).to(0.03, down).start();
		this.sliceCount++;
		const served = this.sliceCount / SERVED;
		this.perform([
			write("sliceCount", `${this.sliceCount}片`),
			...(Number.isInteger(served) && this.sliceCount <= ENOUGH ? this.serve(served) : []),
		]);
		const last = this.strips.findIndex((strip) => strip.x + strip.width / 2 >= knife.x);
		// Before the knife has reached the picture it cuts nothing off.
		const isBefore = last === 0 && knife.x < this.strips[0].x - this.strips[0].width / 2;
		if (last >= 0 && !isBefore) for (const strip of this.strips.slice(0, last + 1)) strip.x -= PUSH;
	}

	/** An advert halves the knife's speed, until the level is opened again. */
	setSpeed(): void {
		watchVideo(() => {
			if (!this.valid) return;
			this.countSpeed++;
			this.duration *= 2;
			this.perform([write("0.5x", `刀速度${Math.round(250 / this.countSpeed) / 1000}x`)]);
			reportVideo(this.levelConfig, "降速");
		});
	}

	override onDestroy(): void {
		super.onDestroy();
		engine.scene.off("keydown", this.onKeyDown, this);
	}
}
