import { bundles, engine, instantiate } from "../engine";
import { bundleSource } from "./bundles";
import { mainScene } from "./screens/main";

/** Puts the game's main scene up; the loading screen in it starts everything else. */
export function startGame(): void {
	bundles.source = bundleSource;
	engine.scene.addChild(instantiate(mainScene));
}
