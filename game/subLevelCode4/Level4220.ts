import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	once,
	run,
	say,
	show,
	showOnly,
	start,
	takeOff,
	together,
	unseen,
	wait,
	wear,
	write,
} from "../scripts/frames/shared/cues";

/** Those who sat there run off, perhaps with a line called after them; for a moment the seats are free. */
const leave = (stop: number, call?: number): Cues => [
	...[1, 2, 3].map((i) => start(`ren${stop}${i}`, "runs off")),
	together([wait(1.2), hide(`che_xiang/${stop}`)], call ? [say(call)] : []),
	start("nv", "hopes"),
	say(16),
];

/** A woman rides six stops and wants nothing but a seat. */
export class Level4220 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	override readonly refusals = { "nv>": 22 };
	config = itemTable("nv", {
		beizi: right(2, "4220_2_1", {
			before: [1, 2, 3].map((i) => start(`ren1${i}`, "drinks")),
			after: this.reaches(2, "婆婆桥"),
		}),
		xiangzi: right(3, "4220_3_1", {
			appears: ["stop 2"],
			before: [show("zuo_xiang")],
			after: [
				start("nv", "4220_11"),
				meanwhile(moveBy("zuo_xiang", 1, { x: -800 }), hide("zuo_xiang")),
				...this.reaches(3, "足球场", 24),
			],
		}),
		guaizhang: losing(4, "4220_4_1", {
			warns: 20,
			appears: ["stop 2"],
			until: ["xiangzi"],
			after: [
				...[1, 2, 3].map((i) => start(`ren2${i}`, "offers")),
				say(5),
				loop("nv", "4220_11"),
				say(17),
				once("nv", "4220_4"),
			],
		}),
		xie: right(6, "4220_5_2", {
			appears: ["stop 3"],
			begins: [wear("nv", "barefoot")],
			after: this.reaches(4, "水上乐园"),
		}),
		yongyi: right(7, "4220_6_2", { appears: ["stop 4"], after: this.reaches(5, "加班大厦") }),
		deng: right(8, "4220_7_1", {
			appears: ["stop 5"],
			before: [hide("deng"), show("maskbg")],
			after: [
				...leave(5),
				hide("maskbg", "zuo_wei"),
				show("squeezed"),
				write("zhan_ming/name", "终点站"),
				loop("nv", "idle"),
				hide("Touch"),
				run(() => this.happened("terminus")),
				say(9),
			],
		}),
		dishang: this.sitsDown(),
		"nv>dishang": this.sitsDown(),
		ball: remark(23, {
			when: () => this.given.has("stop 3") && !this.given.has("stop 4"),
		}),
		sofa: remark(21),
		nvren: this.movesOn(),
		"nv>nvren": this.movesOn(),
	});
	protected override closing = [hide("nvren"), say(12), moveTo("nv", 0.3, { x: 90 }), once("nv", "4220_8_2")];
	protected override revive = [];

	/** The newspaper on the floor: she is brought there, or it is pressed. */
	private sitsDown(): ItemTableEntry {
		return right(11, "idle3", {
			answerId: 6,
			either: true,
			spineName: "nv",
			appears: ["terminus"],
			needs: ["terminus"],
			begins: [moveTo("nv", 0.4, { x: -110 })],
		});
	}

	/** The next car: its sign is pressed, or she is pulled there. */
	private movesOn(): ItemTableEntry {
		return losing(10, "4220_9", {
			spineName: "nv",
			warns: 19,
			appears: ["terminus"],
			needs: ["terminus"],
			after: [hear(14), show("crush"), say(18)],
		});
	}

	/** The next stop: other people sit there, and again there is no seat. She has her shoes on again. */
	private reaches(stop: number, name: string, call?: number): Cues {
		return [
			...leave(stop - 1, call),
			unseen(
				takeOff("nv", "barefoot"),
				showOnly(`che_xiang/${stop}`),
				write("zhan_ming/name", name),
				...(stop === 5 ? [show("late")] : []),
			),
			hear(13),
			once("nv", "4220_11"),
			loop("nv", "idle"),
			run(() => this.happened(`stop ${stop}`)),
			say(15),
		];
	}
}
