import { holds, type Node, type Point, ScrollView, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { isDrawnAt } from "../../toolkit/drawnAt";
import { freeScreen } from "../../toolkit/freeScreen";
import { allRound, meantBy, middleOf } from "../../toolkit/reach";
import { PointConvert } from "../../utils/PointConvert";
import { SceneDragFrame } from "../move/SceneDragFrame";
import { UNEASY } from "../shared/LevelBase";
import { showRing } from "../shared/ring";
import type { Touchable } from "../shared/touchables";
import { lastWord } from "./lastWord";
import { nearestMarvels } from "./onlookers";

/** A finger means a detail so far beside it, too. */
const BESIDE = 20;
const RING_SCALE = 0.7;
/** A ring nearer to the panel than that is hidden by it. */
const BESIDE_PANEL = 50;

/** A tall gallery with wrong details: a tap puts the right one in its place. */
export abstract class GalleryFrame extends SceneDragFrame {
	/** What lets the finger scroll it. */
	scrollView: ScrollView | null = null;
	/** The gallery itself, which is scrolled. */
	content: Node | null = null;

	override init(levelConfig: LevelConfig): void {
		this.scrollView = this.node.child("scrollView")?.get(ScrollView) ?? null;
		this.content = this.scrollView?.content ?? null;
		GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
		super.init(levelConfig);
	}

	/** The wrong details; those that have been found are hidden. */
	private get wrong(): readonly Node[] {
		return this.thing("wrong")?.children ?? [];
	}

	/**
	 * The detail that is drawn under the finger, or beside it, is found wherever that ends, also when the gallery was scrolled. Of
	 * several the nearest one is meant.
	 */
	protected touchables(at: Point): readonly Touchable[] {
		// Who presses a find twice hasn't pressed its neighbour.
		const details = [...this.wrong, ...(this.thing("correct")?.children ?? [])].filter(
			({ active }) => active,
		);
		const pressed = details.filter((detail) => isDrawnAt(detail, at));
		const beside = () =>
			details.filter((detail) => allRound(at, BESIDE).some((near) => isDrawnAt(detail, near)));
		const meant = meantBy(at, pressed.length ? pressed : beside());
		if (!meant || !this.wrong.includes(meant)) return [];
		const { name } = meant;
		return [{ name: `wrong/${name}`, endings: [{ fits: () => true, act: () => this.showCorrect(name) }] }];
	}

	override showUI(): void {
		this.registerEvent();
		this.scrollView?.scrollTo(0, 1);
		GameApp.uiManager?.addLayer(this.levelConfig, this, this.wrong.length, 1, () => this.initTouchEvent());
	}

	override initTouchEvent(): void {
		super.initTouchEvent(this.content ?? this.node);
	}

	/** Puts the right detail in the place of the wrong one. */
	showCorrect(name: string): void {
		const wrong = this.thing(`wrong/${name}`);
		const correct = this.thing(`correct/${name}`);
		if (!wrong || !correct) return;
		wrong.active = false;
		correct.active = true;
		correct.opacity = 0;
		tween(correct).to(0.5, { opacity: 255 }).start();
		GameApp.uiManager?.showTapSpine(this.node, correct.toWorld());
		GameApp.audioManager.playEffect("yes");
		const painting = this.paintingOf(correct);
		if (painting) {
			const isRight = !this.wrong.some((detail) => detail.active && this.paintingOf(detail) === painting);
			if (isRight) this.feel(UNEASY, false, painting);
			nearestMarvels(painting, correct);
		}
		this.updateTipsArray(Number(name.replace(/\D/g, "")));
		this.checkWin();
	}

	/** The paintings hang below each other: the nearest one is that of the detail. */
	private paintingOf(detail: Node): Node | undefined {
		const far = (one: Node) => Math.abs(one.y - detail.y);
		const paintings = this.content?.children.filter((one) => one.name.startsWith("painting")) ?? [];
		return paintings.sort((a, b) => far(a) - far(b))[0];
	}

	private get isFinished(): boolean {
		return this.wrong.every((detail) => !detail.active);
	}

	override updateTipsArray(id: number): void {
		GameApp.eventManager.emit("updateTipsArray", this.isFinished ? -1 : id);
		GameApp.eventManager.emit("showProgress");
	}

	/** Ends the level once nothing is wrong any more. */
	override checkWin(): void {
		if (!this.isFinished) return;
		this.canTouch = false;
		GameApp.eventManager.emit("stopTime");
		this.endLevel(true, lastWord(this, 1, "scrollView") || 1);
	}

	/** Rings the last detail that is still wrong, and scrolls to it. */
	ShowDTips(): void {
		const next = this.wrong.findLast((detail) => detail.active);
		if (!next) return;
		if (!next.child("circle"))
			showRing(next, "green", (circle) => {
				circle.scale = RING_SCALE;
			});
		this.moveContent(next);
		if (next === this.wrong.at(-1)) GameApp.eventManager.emit("updateTipsArray", -1);
	}

	/** Scrolls to a detail that cannot be seen, or lies beneath the panel, until it lies in the middle. */
	moveContent(detail: Node): void {
		const { content, scrollView } = this;
		const window = content?.parent;
		if (!content || !window) return;
		if (holds(freeScreen(BESIDE_PANEL), middleOf(detail))) return;
		const above = PointConvert.convetOtherNodeSpaceAR(detail, content).y + content.anchorY * content.height;
		scrollView?.scrollTo(0, (above - window.height / 2) / (content.height - window.height), 0.2);
	}
}
