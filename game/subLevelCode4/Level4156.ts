import { meets, type Node, type Rect } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { DoorChoiceFrame, type DoorTurn } from "../scripts/frames/choose/DoorChoiceFrame";
import { hide, loop, moveBy, moveTo, run, say, show, unseen, write } from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

/** What each leaf does to her weight, turn by turn. */
const SUMS = [
	["*2", "-60"],
	["*2", "+50"],
	["-100", "-50"],
	["-80", "*2"],
	["-40", "+50"],
	["-30", "+20"],
	["-50", "*3"],
	["/2", "*3"],
];
const WEIGHT = { first: 500, least: 100, slim: 130, bite: 5 };
/** How she looks from which weight on. */
const LOOKS = [
	[900, "huge"],
	[250, "idle"],
	[120, "idle2"],
] as const;
/** How fast the shower of things falls, where it begins, and where the last of them has passed. */
const SHOWER = { speed: 291, top: 700, end: -740 };
/** Where she stands on either side. */
const SIDE = 190;

const after = (sum: string, weight: number): number => {
	const number = Number(sum.slice(1));
	if (sum[0] === "*") return weight * number;
	if (sum[0] === "/") return weight / number;
	return weight + (sum[0] === "-" ? -number : number);
};

/** What is past her belt already falls on, even if she steps aside then. */
const reaches = (item: Rect, her: Rect): boolean =>
	meets(item, { ...her, y: her.y + her.height / 2, height: her.height / 2 });

/** A cook has to lose weight: what falls from above is caught or dodged, and then a door offers two sums. */
export class Level4156 extends DoorChoiceFrame {
	corr = SUMS.map(([left, right]): DoorTurn => {
		const isLeft = after(left, WEIGHT.first) < after(right, WEIGHT.first);
		return [isLeft, !isLeft];
	});
	protected override hero = "people";
	override isStepAnswer = true;
	/** One bite, and it begins again. */
	protected override closing = [
		unseen(loop("people", "idle3")),
		say(3),
		loop("people", "eats"),
		say(4),
		run(() => this.weigh(this.weight + WEIGHT.bite)),
	];
	/** She fills the kitchen. */
	protected override loss = [unseen(loop("people", "idle4"), moveTo("people", 0, { scale: 1.25 })), say(2)];
	private weight = WEIGHT.first;
	private isFalling = false;

	protected override startDoor(): void {
		this.show("touch");
		this.moveItems();
	}

	private get items(): Node | null {
		return this.thing("Item");
	}

	/** Another shower begins. */
	moveItems(): void {
		const { items } = this;
		if (!items) return;
		const places = ArrayUtil.randomDaLuan(items.children.map(({ x, y }) => ({ x, y })));
		for (const [i, item] of items.children.entries()) Object.assign(item, places[i], { active: true });
		items.y = SHOWER.top;
		this.isFalling = true;
	}

	override update(seconds = 0): void {
		super.update();
		const { items } = this;
		if (!this.isFalling || !items || this.isPuaseLevel || GameApp.uiManager?.hasPopup()) return;
		items.y -= (seconds * SHOWER.speed) / this.countSpeed;
		const her = this.heroFigure?.node.worldBox();
		for (const item of items.children)
			if (her && item.active && reaches(item.worldBox(), her)) this.setWeightCount(item);
		const highest = Math.max(...items.children.map(({ y }) => y));
		if (items.y + highest > SHOWER.end) return;
		this.isFalling = false;
		for (const item of items.children) item.active = false;
		// What she has said must not hang before the sums.
		this.hideAllduihua();
		this.show("men");
		this.setImg();
		this.sendDoor();
	}

	/** Something has met her: sport makes her lighter, food doesn't. */
	setWeightCount(item: Node): void {
		const isSport = item.name === "quantao";
		GameApp.audioManager.playEffect(isSport ? "yes" : "ao");
		item.active = false;
		const what = isSport ? "lighter" : "heavier";
		this.perform([
			moveTo(what, 0, { x: item.x, y: -170 }),
			show(what),
			moveBy(what, 0.4, { y: 90 }),
			hide(what),
		]);
		this.weigh(this.weight + (isSport ? -WEIGHT.bite : WEIGHT.bite));
	}

	private weigh(weight: number): void {
		this.weight = Math.max(WEIGHT.least, weight);
		const look = LOOKS.find(([least]) => this.weight >= least)?.[1] ?? "idle3";
		this.perform([write("text", `${this.weight} 斤`)]);
		if (this.heroFigure?.animation !== look) this.playSpine(this.heroFigure, look, true);
	}

	protected override moveHero(x: number, seconds = 0.15): void {
		super.moveHero(Math.sign(x) * SIDE, seconds);
	}

	protected override leaf(side: 0 | 1): string {
		return SUMS[this.count][side].replace("*", "×").replace("/", "÷");
	}

	/** The door has come through: she is what the sum on her side makes of her. */
	override locigCommon(): void {
		if (this.isDecided) return;
		const pick = this.nowCorr;
		this.show("men", false);
		if (pick !== null) {
			GameApp.audioManager.playEffect(pick ? "yes" : "ao");
			const side = this.corr[this.count][0] === pick ? 0 : 1;
			if (pick) this.updateTipsArray(this.count + 1);
			this.weigh(after(SUMS[this.count][side], this.weight));
		}
		this.moveHero(0);
		this.perform([write("doors", `还剩${SUMS.length - 1 - this.count}道门`)]);
		if (this.count === SUMS.length - 1 || this.weight === WEIGHT.least) this.checkWin();
		else {
			this.nextPair();
			this.moveItems();
		}
	}

	override checkWin(): void {
		if (this.weight < WEIGHT.slim) this.winCall();
		else this.loseCall();
	}
}
