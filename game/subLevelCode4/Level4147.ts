import { distance, type Node, type Point } from "../../engine";
import {
	type Cues,
	hear,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	once,
	run,
	say,
	show,
	together,
	wait,
} from "../scripts/frames/shared/cues";
import { showRing } from "../scripts/frames/shared/ring";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";
import { takeAnswers } from "../scripts/frames/shared/takeAnswers";
import { shakeHead } from "../scripts/toolkit/gestures";
import { liesAt } from "../scripts/toolkit/reach";
import { type TouchLike, touchLocation } from "../scripts/toolkit/touchLike";

/** What lies under old junk: each can only be seen through the glass. */
const TREASURES = ["3", "4", "5", "6", "7", "8", "9", "10"];
/** Where the middle of the glass is, seen from the middle of the whole thing. */
const GLASS = { x: -22, y: 22 };
/** So far from its middle one sees through it. */
const LENS = 78;
/** Its middle never lies lower. */
const LOWEST = -390;
/** What hangs or leans loosely stirs when the glass comes over it, and so does the drawer in which the eighth one lies. */
const LOOSE: Readonly<Record<string, string>> = {
	6: "scene2/junk6",
	8: "fmask/inside/shut",
	10: "scene2/junk10",
};

/**
 * A son-in-law who "has no eye" is thrown out of the antique shop. His sisters bring him the family's magnifying glass, and
 * he finds eight treasures in what the shop has thrown away.
 */
export class Level4147 extends ToolkitFrame {
	protected override readonly noticesEarly = true;
	protected override total = 10;
	protected override intro = [loop("scene/phone", "rings"), hear(34)];
	protected override closing = [
		hide("fdj", "fmask", "scroll"),
		wait(0.6),
		// They have only looked in, and can't believe it.
		show("scene2/boss", "scene2/ba_ba"),
		together([once("scene2/boss", "come")], [once("scene2/ba_ba", "come")]),
		loop("scene2/boss", "shocked"),
		loop("scene2/ba_ba", "shocked"),
		say(27, 39, 28),
		loop("scene2/boss", "adores"),
		say(29),
		moveAll(0.5, {
			"scene2/nan3": { x: -262, y: -450, scale: 1.34 },
			"scene2/boss": { x: 150, y: -500, scale: 1.2 },
		}),
		hide("scene2/ba_ba", "scene2/cha_ji"),
		show("scene2/sisters"),
		say(30, 31),
		loop("scene2/boss", "shocked"),
		say(32, 33),
	];
	private found = 0;
	private isAnswered = false;
	private touched: Point | null = null;
	/** What has stirred since the glass came over it. */
	private stirred: string | undefined;
	/** He may go back to the shop. */
	private isCalled = false;

	protected override initData(): void {
		takeAnswers(this.node, ["nan1"], () => this.isCalled);
	}

	/** The telephone, the chest, the door through space, the table, or the glass itself. */
	override locigCommon(_dragged: Node | null, _target: Node | null, key: string): void {
		if (key === "dianhua" && !this.isAnswered) this.answers();
		else if (key === "dianhua") shakeHead(this.mapNode.find("scene/phone"));
		else if (key === "xz")
			this.plays(
				hide("xz"),
				loop("chuan_song/xiang_zi", "opens"),
				say(13),
				loop("nan1", "happy"),
				say(14),
				loop("chuan_song", "waits"),
				show("men"),
				run(() => {
					this.isCalled = true;
				}),
			);
		else if (key === "nan1" || key === "men") this.leaves();
		else if (key === "zhuo_zi") this.perform(this.pulled);
		else this.claims();
	}

	/** The drawer of the table is open. */
	private readonly pulled: Cues = [
		hide("zhuo_zi", "scene2/shut", "fmask/inside/shut"),
		hear(36),
		show("scene2/drawer", "scene2/junk8", "fmask/inside/drawer", "fmask/inside/8"),
	];

	private plays(...cues: Cues): void {
		this.showMask();
		this.performMove(cues, () => this.hideMask());
	}

	private answers(): void {
		this.isAnswered = true;
		this.updateTipsArray(1);
		const comes = (sister: number): Cues => [
			show(`scene/nv${sister}`),
			once(`scene/nv${sister}`, "come"),
			loop(`scene/nv${sister}`, "idle"),
		];
		const x = (this.thing("nan1")?.x ?? 0) - 104;
		// Each comes while the one before her still speaks.
		this.performMove([
			loop("scene/phone", "idle"),
			hide("scene/father"),
			loop("nan1", "sobs"),
			say(1, 2, 3),
			// He makes room for four sisters.
			meanwhile(moveTo("nan1", 0.9, { x })),
			meanwhile(moveBy("luggage", 0.9, { x: -175 })),
			moveBy("chuan_song", 0, { x: -700 }),
			moveTo("chuan_song", 0, { scale: 0.1 }),
			hear(35),
			meanwhile(moveTo("chuan_song", 0.5, { scale: 1.3 })),
			together([say(4)], comes(1)),
			// Somebody may have held him while he moved.
			meanwhile(moveTo("nan1", 0.3, { x })),
			together([say(5)], comes(2)),
			together([say(6)], comes(3)),
			together([say(7)], comes(4)),
			say(8, 9),
			show("chuan_song/xiang_zi"),
			say(10, 11),
			// He is told to open it, and can.
			show("xz"),
			say(12),
		]);
	}

	/** Through the magic door he is back in the shop at once. */
	private leaves(): void {
		this.updateTipsArray(2);
		this.plays(
			hide("nan1", "men"),
			hear(35),
			moveTo("chuan_song", 0.6, { scale: 0.1, angle: 360 }),
			inTheDark(hide("scene", "chuan_song", "dianhua"), show("scene2")),
			say(15, 16, 17, 18),
			// Nobody stands in his way while he searches.
			together([once("scene2/boss", "go")], [once("scene2/ba_ba", "go")]),
			hide("scene2/boss", "scene2/ba_ba"),
			show("fdj", "fmask", "scroll", "zhuo_zi"),
			run(() => this.looks()),
		);
	}

	/** The glass shows what is under it, wherever it is moved. */
	looks(): void {
		const [glass, hole] = [this.mapNode.find("fdj"), this.mapNode.find("fmask")];
		const inside = hole?.child("inside");
		if (!glass || !hole || !inside) return;
		hole.setPosition(glass.x + GLASS.x, glass.y + GLASS.y);
		inside.setPosition(-hole.x, -hole.y);
		const loose = Object.keys(LOOSE).find((key) => {
			const treasure = inside.child(key);
			const stirs = this.mapNode.find(LOOSE[key]);
			return treasure && stirs?.active && distance(treasure.position, hole.position) < LENS;
		});
		if (loose && loose !== this.stirred) shakeHead(this.mapNode.find(LOOSE[loose]));
		this.stirred = loose;
	}

	/** The bare eye sees nothing but junk. */
	override pressedInVain(thing: Node): void {
		super.pressedInVain(thing);
		// The treasure under it lies on top, but only the glass shows that.
		if (/^(junk)?\d+$/.test(thing.name)) this.answerBy(38);
	}

	/** The finger comes down on the glass. */
	touches(event: TouchLike): void {
		this.touched = touchLocation(event);
	}

	/** A short pull is a tap as well, if the glass still shows what the finger has come down on. */
	lets(): void {
		// Below that it would lie behind the panel, where nobody can take it again.
		const glass = this.mapNode.find("fdj");
		if (glass) glass.y = Math.max(glass.y, LOWEST);
		this.looks();
		if (this.underFinger) this.claims();
	}

	/** The treasure on which the finger has come down, as far as the glass shows it. */
	private get underFinger(): string | undefined {
		const { touched } = this;
		const hole = this.mapNode.find("fmask");
		if (!hole || !touched || distance(hole.toLocal(touched), { x: 0, y: 0 }) >= LENS) return undefined;
		return TREASURES.find((one) => {
			const thing = hole.find(`inside/${one}`);
			return !!thing?.active && liesAt(thing, touched);
		});
	}

	/** A tap on the glass: what is seen where the finger has come down is found, or else what lies in its middle. */
	private claims(): void {
		const hole = this.mapNode.find("fmask");
		const { touched } = this;
		const inMiddle = () =>
			TREASURES.find((one) => {
				const thing = hole?.find(`inside/${one}`);
				return !!hole && !!thing?.active && distance(thing.position, hole.position) < LENS;
			});
		const key = this.underFinger ?? inMiddle();
		const drawer = this.mapNode.find("zhuo_zi");
		if (!key) {
			// The handle of the glass, or its rim, may lie over the drawer.
			if (drawer?.active && touched && liesAt(drawer, touched)) this.perform(this.pulled);
			else shakeHead(this.mapNode.find("fdj"));
			return;
		}
		this.found++;
		const prize = `scroll/${key}`;
		this.updateTipsArray(Number(key));
		this.showMask();
		const treasure = hole?.find(`inside/${key}`);
		this.performMove([
			run(() => treasure && showRing(treasure, "red")),
			wait(0.5),
			hide(`fmask/inside/${key}`, `scene2/junk${key}`),
			hear(37),
			moveTo(prize, 0, { x: 0, y: 480, scale: 2.6 }),
			show(prize),
			loop("scene2/nan3", "finds"),
			wait(1),
			moveTo(prize, 0.5, { x: (this.found - 4.5) * 84, y: 0, scale: 1 }),
			loop("scene2/nan3", "idle"),
			run(() => this.hideMask()),
			say(16 + Number(key)),
		]);
	}
}
