import type { Node, TouchEvent } from "../../engine";
import { tween } from "../../engine";
import { GameApp, PointConvert } from "../scripts";
import { SceneDragFrame } from "../scripts/frames/move/SceneDragFrame";
import { loop, run, say, sound, wait } from "../scripts/frames/shared/cues";
import { UNEASY } from "../scripts/frames/shared/LevelBase";
import type { Refusals } from "../scripts/frames/shared/refusals";
import { drag, type Ending, onto } from "../scripts/frames/shared/touchables";

const DOOR = 12;
/** What the woman looks like with a new dress, a new face, and both. */
const [DRESSED, PRETTY, BOTH] = ["idle4037_5_1", "idle4037_11", "idle4037_5_2"];

/** Banknotes make a home over, one thing each. The door is paid with one as well, but it must be the last. */
export class Level4037 extends SceneDragFrame {
	protected override total = 12;
	protected override intro = [run(() => GameApp.audioManager.playEffectTimes("2003_18", 6)), say(1, 2)];
	/** Front to back: who has enough, and what is new already. */
	protected override refusals: Refusals = {
		"7canzhuo1": 17,
		"9cesuo1": 17,
		"6xiegui1": 17,
		nv: 18,
		nanRect: 13,
		nan: 13,
		"8shafa1": 17,
		"14bingxiang1": 17,
		"16kongtiao1": 17,
		"10diaodeng1": 17,
	};
	/** The pile of banknotes. */
	qian!: Node;

	protected override initData(): void {
		this.qian = this.mapNode.child("qian") ?? this.mapNode;
	}

	protected touchables() {
		const uses = this.uses();
		// The topmost note comes first.
		return [...this.qian.children]
			.reverse()
			.map(({ name }) => ({ ...drag(name, ...uses), taken: () => this.toFront(this.qian) }));
	}

	/** What a note can be spent on, in the order of the tests: what stands in front comes first. */
	private uses(): Ending[] {
		return [
			...this.pays("doorRect", 19),
			...this.pays("quanRect", 19),
			...this.pays("menRect", 20),
			this.renews("10diaodeng", 8, 7),
			this.dresses("bodyRect", 3, 3, DRESSED, PRETTY),
			this.dresses("lianRect", 9, 8, PRETTY, DRESSED),
			this.renews("7canzhuo", 5, 5),
			this.renews("9cesuo", 7, 6, "maTongRect", "wushui"),
			this.renews("6xiegui", 4, 4, "xieGuiRect"),
			this.renews("8shafa", 6, 16, "sofaRect"),
			this.renews("8shafa", 6, 16),
			this.renews("14bingxiang", 10, 9, "bingXiangRect"),
			this.renews("16kongtiao", 11, 10),
			// An elbow on the sofa is hers as well.
			this.dresses("nv", 3, 3, DRESSED, PRETTY),
			this.dresses("nv", 9, 8, PRETTY, DRESSED),
			this.lays("3di", 1, 14, "diRect"),
			this.lays("4qiang", 2, 15, "qiangRect"),
		];
	}

	/** An old thing gives way to its new version. */
	private renews(old: string, answer: number, line: number, target = old, extra?: string): Ending {
		const renew = (event: TouchEvent) => {
			this.show(old, false);
			this.show([`${old}1`, ...(extra ? [extra] : [])]);
			this.spend(event, answer, line, `${old}1`);
		};
		return onto(target, renew, (hand) => hand.isShown(old));
	}

	/** Something new covers what was there. */
	private lays(fresh: string, answer: number, line: number, target: string): Ending {
		const lay = (event: TouchEvent) => {
			this.show(fresh);
			this.spend(event, answer, line);
		};
		return onto(target, lay, (hand) => !hand.isShown(fresh));
	}

	/** The woman changes, in one way or in both: `other` is how she looks after the other change. */
	private dresses(target: string, answer: number, line: number, alone: string, other: string): Ending {
		const dress = (event: TouchEvent) => {
			this.setAni("nv", this.looks === other ? BOTH : alone, true);
			this.spend(event, answer, line, "nv");
		};
		return onto(target, dress, () => ["idle", other].includes(this.looks));
	}

	/** What the woman looks like by now. */
	private get looks(): string {
		return this.getSpineAnim("nv");
	}

	private spend(event: TouchEvent, answer: number, line?: number, on?: string): void {
		this.updateTipsArray(answer);
		// Whoever furnishes his home forgets who is at the door.
		this.feel(UNEASY, false);
		GameApp.audioManager.playEffect("yes");
		this.showBianShenSpine(event, on);
		if (line) this.say(line);
	}

	/** A puff where the finger was lifted. It hides what changes, but nobody who stands before that. */
	showBianShenSpine(event: TouchEvent, on?: string): void {
		const puff = this.thing("bianshen");
		if (puff) {
			puff.position = PointConvert.worldConvertLocalPointAR(this.mapNode, event.location);
			const place = (on && this.thing(on)?.siblingIndex) || this.mapNode.children.length - 1;
			puff.siblingIndex = puff.siblingIndex < place ? place : place + 1;
		}
		this.playSpineAnim("bianshen", "bianshen", () => this.show("bianshen", false));
	}

	/** Whatever lies on the door is his. Before the last note it is said why not, while one is held over it. */
	private pays(target: string, warns: number): Ending[] {
		const pay = (event: TouchEvent) => this.payDoor(event);
		return [
			{ ...onto(target, pay, () => !this.isLastAnswer(DOOR)), warns },
			onto(target, pay, () => this.isLastAnswer(DOOR)),
		];
	}

	/** Whoever pays the door has no money left for the home. */
	private payDoor(event: TouchEvent): void {
		this.spend(event, DOOR);
		GameApp.eventManager.emit("stopTime");
		const won = this.allRight();
		this.end(
			won,
			sound("2003_18"),
			loop("12door", "idle4037_12"),
			wait(2),
			run(() => this.openDoor(won)),
			say(won ? 12 : 11),
		);
	}

	/** The door opens and shows who stands there. */
	private openDoor(won: boolean): void {
		this.setAni("nan", won ? "idle1" : "broke", true);
		// All that is left goes to him.
		this.show(["qiang", "12door", "suitcase", ...(won ? [] : ["qian"])], false);
		if (won) this.setAni("zhaizhu", "amazed", true);
		// He has straightened up, and she no longer stands before him. The visitor is seen beside both.
		this.slide("nan", 20);
		this.slide("nv", won ? 76 : 84);
	}

	private slide(name: string, x: number): void {
		tween(this.thing(name) ?? this.mapNode)
			.by(0.3, { x })
			.start();
	}
}
