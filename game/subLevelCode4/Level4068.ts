import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, say, wait } from "../scripts/frames/shared/cues";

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

export class Level4068 extends ItemTableFrame {
	protected total = 29;
	protected introWaits = false;
	protected waits = false;
	config = itemTable("", {
		...Object.fromEntries(
			SNACKS.map((name, i) => [name, right(i + 2, undefined, { before: [hide(name)], ...HIDDEN[name] })]),
		),
		dayi: does(hide("dayi")),
		jiandao: does(hide("bengdai")),
	});
	protected closing = [wait(0.8), say(40), say(41), wait(1)];
}
/** What lies under a coat, or in a bandage. */
const HIDDEN: Readonly<Record<string, Partial<ItemTableEntry>>> = {
	lachang: { needs: ["dayi"] },
	jiaozi: { needs: ["jiandao"] },
	fantuan: { needs: ["jiandao"] },
};
