import { TOOLS_4110 } from "../../../game/subLevelCode4/Level4110";
import type { Play } from "../../support/play";
import { give } from "../giving";
import { byAnswer, useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("bingxiang_01", "lajitong1");
	await give(play, "3milk", "4xigua", "5cai", "6mianbao", "7gupjiang", "8huanggua", "9xiangjiaopi", "10rou");
	await play.until("the tools", () => play.has("propList") && play.node("propList").children.length > 0);
	// Frozen as it is, nothing can be dug out.
	await useTools(play, ["铲子"], "wuzi");
	for (const row of byAnswer(TOOLS_4110)) {
		const [tool, place = TOOLS_4110[row as keyof typeof TOOLS_4110].spineName?.replace("bx_", "")] =
			row.split(">");
		// What is wet is wiped wherever the cloth is let go.
		await useTools(play, [tool], row === "抹布>wuzi" ? "chouqi" : place);
	}
}
