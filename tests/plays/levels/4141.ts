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
export const lostToThePhone = (play: Play) => useTools(play, ["手机"], "at hungry");
export const lostToThePepper = (play: Play) => useTools(play, ["辣椒"], "at hungry");
