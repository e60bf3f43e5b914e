import type { Play } from "../../support/play";
import { useTools } from "../tools";

const CHAIN = "玻璃杯 鱼钩 镊子 马桶吸 鱼 吸铁石 铲子 吸管 插排".split(" ");

export async function won(play: Play): Promise<void> {
	await play.until("his mouth", () => play.node("zui").inPlay && play.node("zui").active);
	await play.untilOpen();
	await play.tap("zui");
	for (const tool of CHAIN) await useTools(play, [tool], "at nan");
	await useTools(play, ["老鼠"], "at zhuozi");
	await useTools(play, ["头盔"], "at nv");
}

/** Always the wrong one. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	for (let miss = 0; miss < 8; miss++) await useTools(play, ["头盔"], "at nan");
}
