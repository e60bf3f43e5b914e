import { engine } from "../core/engine";
import { held } from "../core/held";
import { physics } from "./physics";

export * from "./Body";
export * from "./physics";

// There is one world, and whatever falls in it belongs to what can be held.
engine.during("physics", (dt) => {
	if (!held.node) physics.advance(dt);
});
engine.onReset(() => physics.reset());
