import { Level4207 } from "../../../game/subLevelCode4/Level4207";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	for (const { iconName, spineName } of Object.values(new Level4207().config))
		await useTools(play, [`${iconName}`], `at ${spineName}`);
}
