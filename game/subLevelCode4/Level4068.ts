import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, inTheDark, loop, moveBy, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** No food in the cinema: six people wear what they have brought. */
export const SNACKS = [
	"dangao",
	"baozi_l",
	"baozi_r",
	"tangguo",
	"naicha",
	"pisa",
	"tianquan",
	"niujiao",
	"xianglian",
	"regou",
	"baomihua",
	"putao",
	"yingtao",
	"bingqilin",
	"mianbao",
	"danta",
	"binggan_l",
	"binggan_r",
	"shousi",
	"yumi",
	"hanbao",
	"jitui",
	"xiangjiao",
	"bangbangtang",
	"lachang",
	"jiaozi",
	"fantuan",
	"qiaokeli",
	"jidan",
] as const;

/** What hangs over a snack, and must be taken away first. */
const COVERS = ["dayi_l", "dayi_r", "kouzhao", "shoutibao", "maozi", "baozhi", "sha_l", "sha_r"] as const;

/** The snacks that can't be seen at first, with all that lies over them. */
const HIDDEN: Readonly<Record<string, readonly string[]>> = {
	naicha: ["shoutibao"],
	pisa: ["maozi"],
	xianglian: ["baozhi"],
	shousi: ["kouzhao"],
	yumi: ["danta"],
	xiangjiao: ["dayi_l"],
	jitui: ["dayi_r"],
	lachang: ["dayi_l", "dayi_r"],
	jiaozi: ["sha_l"],
	fantuan: ["sha_r"],
};

const PEOPLE = ["ren0", "ren1", "ren2", "ren3", "ren4", "ren5"];

export class Level4068 extends ItemTableFrame {
	protected introWaits = false;
	protected waits = false;
	config = itemTable("", {
		...Object.fromEntries(
			SNACKS.map((name, i) => [
				name,
				right(i + 2, undefined, { before: [hide(name)], appears: HIDDEN[name] }),
			]),
		),
		...Object.fromEntries(
			COVERS.map((name) => [
				name,
				{ ...does(sound("whoosh"), hide(name)), appears: name.startsWith("sha") ? ["jiandao"] : undefined },
			]),
		),
		jiandao: does(hide("bengdai")),
	});
	protected closing = [
		wait(0.8),
		say(40),
		inTheDark(
			show("hall"),
			hide("torch", "beam", "kernels", "crate", "lining"),
			...PEOPLE.flatMap((one, i) => [loop(one, "starves"), moveBy(one, 0, { y: i < 3 ? -260 : -130 })]),
			// Her head is large: the boy beside her wants to be seen, too.
			moveBy("ren4", 0, { x: -46 }),
			moveBy("ren5", 0, { x: 26 }),
		),
		say(41, 42),
	];
}
