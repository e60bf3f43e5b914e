import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	say,
	show,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** Whoever wants no picture of himself: the flash gives everybody away. */
export const OTHERS = [1, 2, 3, 4, 6, 7, 8, 9, 10].map((number) => `js${number}`);
const ALL = [...OTHERS, "js5"];
/** The flash has been seen: a guard comes, and the child is as startled as he is. */
const CAUGHT = [loop("nv", "shibai"), unseen(show("bao_an"))];
/** What each of them waits for. */
const WISHES = [
	"zuoxie>js1",
	"youxie>js2",
	"xianglian",
	"xiezhuang",
	"shouji",
	"chanzi",
	"shitou",
	"shiyou",
	"yeguo",
	"mogu",
];

/** The terracotta soldiers wake up at night, and each wants something before the visitors come. */
export class Level4238 extends ItemTableFrame {
	protected override intro = [say(1, 40)];
	protected override readonly lacks = Object.fromEntries(
		WISHES.map((thing, i) => [
			`js${i + 1}`,
			thing === "shouji"
				? ([
						["fendi", 21 + i],
						[thing, 32],
					] as const)
				: ([[thing, 21 + i]] as const),
		]),
	);
	override readonly refusals = { js5: 34, js6: 35, js7: 36, js8: 39, "shiyou>js6": 37, "shiyou>js7": 38 };
	/** What he lacks for his picture: the powder, and then somebody who takes it. */
	protected override readonly trueUntil = { 34: ["fendi", 41] } as const;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		// Either shoe will do, but one each.
		"zuoxie>js1": this.shod(1),
		"zuoxie>js2": this.shod(2),
		"youxie>js1": this.shod(1, { answerId: 1 }),
		"youxie>js2": this.shod(2, { answerId: 2 }),
		xianglian: this.served(3, 4, { skin: "xianglian" }),
		xiezhuang: this.served(4, 5, { skin: "xiezhuang" }),
		fendi: {
			answerId: 0,
			spineName: "js5",
			skin: "fendi",
			spineAnim: "idle4238_6_1",
			speakId: 12,
			waits: false,
		},
		shouji: this.served(5, 6, {
			warns: 33,
			safeAfter: ["fendi"],
			early: [loop("js5", "idle4238_12"), say(13), ...CAUGHT, say(17)],
		}),
		...Object.fromEntries(
			OTHERS.map((one) => [`shouji>${one}`, losing(17, "idle4238_12", { before: CAUGHT })]),
		),
		chanzi: this.served(6, 7, { begins: [hide("teng6")], effID: 14 }),
		shitou: this.served(7, 8, { begins: [hide("teng7")], effID: 14 }),
		shiyou: this.served(8, 9, { begins: [hide("ka8", "ka8b")], skin: "shiyou" }),
		yeguo: this.served(9, 10, { skin: "yeguo" }),
		mogu: this.served(10, 11, { skin: "mogu", before: [hide("di_shui")] }),
		...this.asking(31),
	});
	protected override revive = [];

	/** In the morning they are back, in what they have got. */
	protected override closing = [
		unseen(
			...ALL.map((one) => loop(one, "stands")),
			moveAll(0, Object.fromEntries(ALL.map((one) => [one, { opacity: 255 }]))),
			show(...ALL),
		),
		say(15),
		hide("nv"),
		show("you_ke"),
		wait(1),
		say(16, 18),
	];

	/** One of the two who are barefoot. */
	private shod(number: number, more: ItemTableEntry = {}): ItemTableEntry {
		return this.served(number, number + 1, {
			begins: [show(`xie${number}`)],
			effID: 14,
			either: true,
			...more,
		});
	}

	/** Whoever has got what he lacks is off into the night with it. */
	private served(number: number, line: number, more: ItemTableEntry): ItemTableEntry {
		const [one, does] = [`js${number}`, `idle4238_${number + 1}`];
		return right(line, does, {
			spineName: one,
			rest: does,
			...more,
			after: [meanwhile(wait(0.5), moveTo(one, 0.3, { opacity: 0 }), hide(one))],
		});
	}
}
