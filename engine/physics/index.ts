import { engine } from "../core/engine";
import { physics } from "./physics";

export * from "./Body";
export * from "./physics";

engine.during("physics", (dt) => physics.advance(dt));
engine.onReset(() => physics.reset());
