import { expect, it } from "vitest";
import { chain, later, type Step, tell } from "../../content/scene/steps";
import { Thing } from "../../content/scene/thing";
import { Component, engine, instantiate, type NodeSpec, use } from "../../engine";
import type { BaseCallBack } from "../../game/scripts";
import { freshScene, seconds } from "../engine/stage";

freshScene();

class Diary extends Component {
	lines: string[] = [];
	note(...values: unknown[]): void {
		this.lines.push(`${values.at(-1)}`);
	}
}

it("a chain goes on at once, and its branches later, each step once", () => {
	const note = (text: string): Step => tell(Diary, "note", text);
	const steps = chain([note("a"), later(1, note("c"), note("d")), note("b")]);
	const scene: NodeSpec = new Thing("level").carrying(use(Diary), ...steps);
	const node = instantiate(scene);
	engine.scene.addChild(node);
	node.get(steps[0].type as new () => BaseCallBack)?.Receive(null, null, "");
	const { lines } = node.get(Diary)!;
	expect(lines).toEqual(["a", "b"]);
	seconds(1.1);
	expect(lines).toEqual(["a", "b", "c", "d"]);
});
