import type { Picture } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";

/** Fetches the picture of a level: the one that its list names, or else the game's own. */
export function loadThumbnail(
	{ configId, imageUrl }: LevelConfig,
	show: (picture: Picture | undefined) => void,
): void {
	const builtIn = () => GameApp.assetsManager.loadSpriteFrame(`stage/${configId}`, show);
	if (!imageUrl || imageUrl === "https/") builtIn();
	else
		GameApp.assetsManager.loadRemotePicture(imageUrl, (picture) => {
			if (picture) show(picture);
			else builtIn();
		});
}
