import { Level4249 } from "../../../game/subLevelCode4/Level4249";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

/** One page after the other. */
export async function won(play: Play): Promise<void> {
	const { config } = new Level4249();
	for (const key of byAnswer(config)) {
		const { iconName, spineName } = config[key as unknown as keyof typeof config];
		await useTools(play, [`${iconName}`], spineName);
		// The page turns by itself.
		await play.wait(4);
	}
}
