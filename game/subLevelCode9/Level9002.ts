import { type Node, Sprite } from "../../engine";

import { GameApp } from "../scripts/app/GameApp";
import { Level9001 } from "./ballLevels";

/** Dice, each with a face of its own: one of "img/shai_zi_1" to "img/shai_zi_6". */
export class Level9002 extends Level9001 {
	protected dressed(die: Node): void {
		const face = 1 + Math.floor(Math.random() * 6);
		GameApp.assetsManager.loadSpriteFrame2(this.node.name, `img/shai_zi_${face}`, (picture) => {
			const sprite = die.get(Sprite);
			if (sprite?.valid && picture) sprite.picture = picture;
		});
	}
}
