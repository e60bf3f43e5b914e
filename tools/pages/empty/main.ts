// One rectangle by PixiJS and nothing else: no game of ours can start faster (see tools/bench/firstScreen.ts).
import { Container, Graphics, WebGLRenderer } from "pixi.js";

const renderer = new WebGLRenderer();
await renderer.init({ width: 780, height: 1688 });
document.body.append(renderer.canvas);
const stage = new Container();
stage.addChild(new Graphics().rect(10, 10, 100, 100).fill("red"));
renderer.render(stage);
requestAnimationFrame(() =>
	requestAnimationFrame(() => {
		document.documentElement.dataset["ready"] = "1";
	}),
);
