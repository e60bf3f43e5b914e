import { bundles, engine, instantiate } from "../../engine";
import { mainScene } from "../screens/main";
import { bundleSource } from "./bundles";

/** Puts the game's main scene up; the loading screen in it starts everything else. */
export function startGame(): void {
	bundles.source = bundleSource;
	engine.scene.addChild(instantiate(mainScene));
}
