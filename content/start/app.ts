import { bundles, engine, instantiate } from "../../engine";
import { mainScene } from "../screens/main";
import { bundleSource } from "./bundles";

/**
 * Puts the game's main scene up; the loading screen in it starts everything else. Nobody hears anything before his first
 * touch, so what makes the sounds can wait for something.
 */
export function startGame(beforeSounds?: Promise<unknown>): void {
	bundles.source = async (name) => {
		if (name === "Sounds") await beforeSounds;
		return bundleSource(name);
	};
	engine.scene.addChild(instantiate(mainScene));
}
