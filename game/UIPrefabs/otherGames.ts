import type { Sprite } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import type { TryPlayGame } from "../scripts/data/records";

const LONGEST_NAME = 6;

/** A name that fits under an icon. */
export function shortName(name: string): string {
	return name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 1)}...` : name;
}

/** Fetches a program's icon; without it the place stays empty. */
export function showGameIcon(sprite: Sprite, { gameUrl }: TryPlayGame, shown?: () => void): void {
	GameApp.assetsManager.loadRemotePicture(gameUrl, (picture) => {
		if (!sprite.valid) return;
		if (!picture) {
			console.info("loadImgUrl Err");
			return;
		}
		sprite.picture = picture;
		shown?.();
	});
}
