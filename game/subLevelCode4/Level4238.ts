import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, say, show, unseen, wait } from "../scripts/frames/shared/cues";

/** Whoever wants no picture of himself: the flash gives everybody away. */
export const OTHERS = [1, 2, 3, 4, 6, 7, 8, 9, 10].map((number) => `js${number}`);
const ALL = [...OTHERS, "js5"];
/** What each of them waits for. */
const WISHES = [
	"zuoxie",
	"sunglasses",
	"xianglian",
	"xiezhuang",
	"shouji",
	"crutch",
	"hammer",
	"lotion",
	"yeguo",
	"umbrella",
];

/** The terracotta soldiers wake up at night, and each wants something before the visitors come. */
export class Level4238 extends ItemTableFrame {
	protected readonly lacks = Object.fromEntries(
		WISHES.map((thing, i) => [
			`js${i + 1}`,
			thing === "shouji"
				? ([
						["lipstick", 21 + i],
						[thing, 32],
					] as const)
				: ([[thing, 21 + i]] as const),
		]),
	);
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		zuoxie: right(2, "idle4238_2", { spineName: "js1", skin: "zuoxie", rest: "idle4238_2" }),
		sunglasses: right(3, "idle4238_3", {
			spineName: "js2",
			skin: "sunglasses",
			rest: "idle4238_3",
			effID: 14,
		}),
		xianglian: right(4, "idle4238_4", { spineName: "js3", skin: "xianglian", rest: "idle4238_4" }),
		xiezhuang: right(5, "idle4238_5", { spineName: "js4", skin: "xiezhuang", rest: "idle4238_5" }),
		lipstick: { answerId: 0, spineName: "js5", skin: "lipstick", spineAnim: "idle4238_6_1", speakId: 12 },
		shouji: right(6, "idle4238_6", {
			warns: 33,
			spineName: "js5",
			rest: "idle4238_6",
			safeAfter: ["lipstick"],
			early: [loop("js5", "idle4238_12"), say(13), unseen(show("bao_an")), say(17)],
		}),
		...Object.fromEntries(
			OTHERS.map((one) => [`shouji>${one}`, losing(17, "idle4238_12", { before: [unseen(show("bao_an"))] })]),
		),
		crutch: right(7, "idle4238_7", { spineName: "js6", skin: "crutch", rest: "idle4238_7" }),
		hammer: right(8, "idle4238_8", { spineName: "js7", rest: "idle4238_8" }),
		lotion: right(9, "idle4238_9", { spineName: "js8", skin: "lotion", rest: "idle4238_9" }),
		yeguo: right(10, "idle4238_10", { spineName: "js9", skin: "yeguo", rest: "idle4238_10" }),
		umbrella: right(11, "idle4238_11", {
			spineName: "js10",
			skin: "umbrella",
			rest: "idle4238_11",
			before: [hide("di_shui")],
		}),
		...this.asking(31),
	});
	protected revive = [];
	protected closing = [
		say(15),
		...ALL.map((one) => loop(one, "stands")),
		// Nobody's face is behind another's head.
		moveAll(0.3, { js2: { x: -312 }, js5: { x: 2 }, js9: { x: 306 } }),
		show("you_ke"),
		wait(1),
		say(16, 18),
	];
}
