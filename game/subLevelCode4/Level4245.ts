import { Skeleton } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import {
	type Cues,
	either,
	front,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	run,
	say,
	show,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** Where they stand once they are dressed: before the wheel on the backdrop only when it has been taken down. */
const STEPS = [
	...[0, 140, 280].map((x) => [x, 262]),
	...[290, 145, 0, -145, -290].map((x) => [x, 72]),
	...[-140, -280].map((x) => [x, 262]),
];

/** The last picture, from the back to the front: who stands where, and how large. */
const PARADE = [
	...[-290, -145, 0, 145, 290].map((x, i) => [`${5 + i}`, x, 150, 0.54] as const),
	...[-250, -98, 98, 250].map((x, i) => [`${1 + i}`, x, -70, 0.66] as const),
	["nan", 235, -470, 1],
	["nv", -20, -470, 1.06],
] as const;

/** The clothes for the fashion show haven't come, and the models wear whatever lies about. */
export class Level4245 extends ItemTableFrame {
	protected override keeps = true;
	override line = ["nv", "1", "2", "3", "4", "5", "6", "7", "8", "9"];
	config = itemTable("", {
		feiji: this.wears("feiji", 3),
		huapeng: this.wears("huapeng", 4),
		dengzhao: this.wears("dengzhao", 5),
		qianbao: this.wears("qianbao", 6),
		piku: this.wears("piku", 7),
		xichengqi: this.wears("xichengqi", 8),
		// With a wheel that comes loose behind him he can't stand still at all.
		yinxiang: {
			...this.wears("yinxiang", 9, 17),
			before: [
				run(() => this.lightUp()),
				now(() => [loop("nan", this.given.has("luosidao") ? "4245_8_2" : "4245_8_1")]),
				wait(2),
			],
		},
		chelun: { ...this.wears("chelun", 10), appears: ["luosidao"] },
		lajidai: this.wears("lajidai", 11),
		shuiguan: this.wears("shuiguan", 12),
		qiqiu: losing(13, "fears", { skin: "qiqiu", warns: 21 }),
		dayi: losing(15, "fears", { warns: 26, skin: "dayi" }),
		luosidao: does(hide("lunzi")),
		"look at lunzi": remark(22),
	});
	/** He walks no runway himself, and a tool is no dress. */
	override readonly refusals = { "luosidao>": 23, nan: 24 };
	protected override intro = [say(1), say(2)];
	/** The last dress is still a part of the scenery. */
	protected override follows = [
		reminding(
			9,
			either(() => !this.given.has("luosidao"), [meanwhile(wait(2.5), say(25))]),
		),
	];
	protected override closing = [
		unseen(
			...PARADE.map(([who, x, y, scale]) => moveTo(who, 0, { x, y, scale })),
			front(...PARADE.map(([who]) => who)),
		),
		loop("nan", "4245_12"),
		say(16),
		show("bao_guo"),
		say(18),
	];
	protected override loss = [loop("nan", "4245_14"), say(14)];
	protected override revive = [loop("nan", "idle")];

	/** The next one may be dressed while he still asks for her. */
	protected override between(): Cues {
		return [meanwhile(say(2))];
	}

	private wears(skin: string, line: number, effID?: number): ItemTableEntry {
		return right(line, "poses", {
			skin,
			effID,
			before: [run(() => this.lightUp()), loop("nan", "raves"), wait(1)],
			after: [now(() => this.calmsDown(this.count))],
		});
	}

	private calmsDown(shown: number): Cues {
		const isAtIt = () => this.count === shown && !this.isDecided;
		return [meanwhile(wait(3), either(isAtIt, [loop("nan", "idle")]))];
	}

	/** Until the first of them is dressed, the others wait in the shade. */
	private lightUp(): void {
		for (const one of this.node.descendants())
			if (one.get(Skeleton) && this.line.includes(one.name)) one.color = 0xffffff;
	}

	/** Whoever is dressed takes a place on the steps, for the last picture. */
	protected override leaves(): LineUp {
		const [x, y] = STEPS[this.count - 1];
		return { to: { x, y, scale: 0.42 }, seconds: 1, goes: "walks", comes: "walks", stays: "idle" };
	}
}
