import { Level4249 } from "../../../game/subLevelCode4/Level4249";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	for (const { iconName, spineName } of Object.values(new Level4249().config))
		await useTools(play, [`${iconName}`], spineName);
}
