import type { Node } from "../../engine";
import { MixFrame } from "../scripts/frames/give/MixFrame";
import {
	type Cues,
	dress,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import { shakeHead } from "../scripts/toolkit/gestures";

/** Where things lie in the cup. */
const IN_CUP = [
	{ x: -18, y: -34 },
	{ x: 20, y: -30 },
	{ x: -20, y: 8 },
	{ x: 22, y: 12 },
];
/** Where the cup stands on the counter, and in the machine. */
const CUP = {
	onCounter: { x: -158, y: -63, scale: 1 },
	inMachine: { x: -158, y: -61, scale: 0.92 },
};

/** A tired woman makes coffee for tired cattle. Each order has a name, from which one must guess what belongs into it. */
export class Level4154 extends MixFrame {
	protected override readonly noticesEarly = true;
	protected override total = 8;
	protected orders = [
		["kafei", "shui"],
		["kafei", "shui", "bing"],
		["kafei", "niunai"],
		["kafei", "bing", "chengzhi"],
		["kafei", "yezhi"],
		["kafei", "niunai", "shui", "tang"],
		["kafei", "bing", "yezhi"],
		["kafeibao", "shui"],
	];
	protected override intro = [say(1), now(() => this.asks())];
	protected override closing = [
		hide("ke", "num", "pill", "beizi"),
		show("nz"),
		moveAll(0.6, { girl: { x: -45 }, nz: { x: 314, y: -425 } }),
		say(13, 4, 5, 6, 7, 8),
		// There is a mosquito on her cheek.
		moveBy("nz", 0.2, { x: -90 }),
		loop("nz", "slaps"),
		hear(15),
		loop("girl", "slapped"),
		wait(0.6),
		loop("nz", "cheers"),
		say(9),
		loop("girl", "faints"),
		say(10),
	];
	/** What is handed over is taken back from the guest. */
	protected override revive = [moveTo("beizi", 0, CUP.onCounter)];
	private isCold = false;

	/** The last coffee must also be cooled. */
	protected override get isFull(): boolean {
		return super.isFull && (this.turn < this.orders.length || this.isCold);
	}

	override locigCommon(dragged: Node | null, taker: Node | null, key: string): void {
		const isCup = key === "beizi";
		if (key === "brew" || (isCup && taker?.name === "kafeiji")) this.brews(taker);
		else if (isCup && taker?.name === "ke" && !this.isCold)
			this.perform([say(this.isWarm ? this.stillWarm : super.isFull ? 17 : 41)]);
		else if (isCup && taker?.name === "ke") this.serve(taker);
		else if (key === "redo") this.empty();
		else if (key === "beizi") this.cools(taker);
		else if (super.isFull) shakeHead(taker);
		// It was meant for the cup that is gone.
		else if (this.isHasty && !dragged) return;
		else this.pours(key);
	}

	/** All is in the cup, but it hasn't been cooled yet. */
	private get isWarm(): boolean {
		return super.isFull && !this.isFull;
	}

	/** What is said of that: ice in the cup doesn't do. */
	private get stillWarm(): number {
		return this.inside.includes("bing") ? 40 : 19;
	}

	/** What nobody has ordered. */
	private get odd(): string | undefined {
		return this.inside.find((one) => !this.recipe.includes(one));
	}

	/** A tap on the machine is enough; the cup can also be put into it. */
	private brews(machine: Node | null): void {
		if (!super.isFull) this.perform([say(41)]);
		else if (this.isWarm) this.perform([say(this.stillWarm)]);
		this.serve(machine);
	}

	private pours(key: string): void {
		const place = IN_CUP[this.inside.length];
		this.inside = [...this.inside, key];
		this.perform([hear(11), moveTo(`beizi/${key}`, 0, place), show(`beizi/${key}`)]);
		this.counts();
		if (this.turn === 1 && this.isFull) this.perform([say(18)]);
	}

	private cools(fridge: Node | null): void {
		if (this.turn < this.orders.length || !super.isFull) {
			shakeHead(fridge);
			return;
		}
		this.isCold = true;
		this.perform([hear(16), once("bingxiang", "shakes"), meanwhile(say(this.odd ? 39 : 20))]);
		this.counts();
	}

	/** Shows how much is missing; a machine with enough in its cup can't wait. */
	private counts(): void {
		this.perform([
			write("num", `${this.inside.length}/${this.recipe.length}`),
			loop("kafeiji", this.isFull ? "ready" : "idle"),
			(this.inside.length ? show : hide)("beizi/coffee"),
			moveTo("beizi/coffee", 0.2, { scaleY: Math.min(1, this.inside.length / this.recipe.length) || 0.01 }),
		]);
	}

	protected override empty(): void {
		this.perform([...this.inside.map((key) => hide(`beizi/${key}`, `odd ${key}`)), show("beizi")]);
		super.empty();
		this.isCold = false;
		this.counts();
	}

	protected served(isRight: boolean): Cues {
		const { odd, turn } = this;
		const brewed = [
			// What is chilled already isn't boiled any more.
			...(this.isCold
				? []
				: [moveTo("beizi", 0.2, CUP.inMachine), hear(14), once("kafeiji", "brews"), loop("kafeiji", "idle")]),
			hide("beizi"),
			moveTo("beizi", 0, CUP.onCounter),
		];
		if (!isRight)
			return [
				...brewed,
				hide(`order${turn}`),
				loop("ke", "hates"),
				say(3),
				show(`order${turn}`, `odd ${odd}`),
				loop("girl", "faints"),
				say(12),
			];
		return [
			...brewed,
			hide(`order${turn}`),
			loop("ke", "likes"),
			say(20 + turn),
			moveBy("ke", 0.6, { x: 330 }),
		];
	}

	/** The next guest comes to the counter. */
	protected asks(): Cues {
		const number = this.turn;
		return [
			dress("ke", `ke${number}`),
			loop("ke", "idle"),
			show("ke", `order${number}`),
			moveTo("ke", 0.6, { x: 226 }),
			say(30 + number),
			run(() => this.counts()),
		];
	}
}
