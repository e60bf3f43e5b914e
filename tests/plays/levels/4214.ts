import type { Play } from "../../support/play";
import { useTools } from "../tools";

/** Needle and razor may go before file and ointment, but the stocking has to wait for both. */
export const won = (play: Play) =>
	useTools(
		play,
		"石膏钻头 剪刀 镊子 水管 指甲钳 针 剃刀 电动修脚器 护脚霜 白色丝袜 锉刀 药膏 白色丝袜".split(" "),
	);

/** The needle is used on a foot that is still in plaster. */
export const lost = (play: Play) => useTools(play, ["石膏钻头", "针"]);
