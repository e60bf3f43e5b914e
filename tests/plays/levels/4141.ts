import { Level4141 } from "../../../game/subLevelCode4/Level4141";
import type { Play } from "../../support/play";
import { useTools } from "../tools";
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (const { iconName, spineName, isLose } of Object.values(new Level4141().config))
		if (iconName && !isLose) await useTools(play, [iconName], `at ${spineName}`);
	await play.untilOpen();
	await play.drag("Touch/umbrella", "at rain");
}

export const lost = (play: Play) => useTools(play, ["被窝"], "at hungry");
