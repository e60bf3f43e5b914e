import { expect, test, vi } from "vitest";
import { Component, clock, engine, KeyframeClips, Node, physics, Skeleton, tween } from "../../engine";
import { Diary, errors, frames, freshScene, Plain, put, seconds } from "./stage";

freshScene();

/** A root with a shown and a hidden child, each writing its diary, not yet in the scene. */
function level(): Node {
	Diary.read();
	const root = new Node("root");
	root.add(Diary);
	for (const name of ["shown", "hidden"]) put(name, root).add(Diary);
	root.child("hidden")!.active = false;
	return root;
}

test("a level loads root first before the call returns, then starts, then updates", () => {
	const root = level();
	expect(Diary.read()).toEqual([]);
	engine.scene.addChild(root);
	expect(Diary.read()).toEqual(["root onLoad", "root onEnable", "shown onLoad", "shown onEnable"]);
	frames(1);
	expect(Diary.read()).toEqual(["root start", "shown start", "root update", "shown update"]);
	frames(1);
	expect(Diary.read()).toEqual(["root update", "shown update"]);
});

test("a level's end has run before the next one loads: all `onDisable`, then all `onDestroy`", () => {
	const root = level();
	engine.scene.addChild(root);
	frames(1);
	Diary.read();
	root.destroy();
	expect(Diary.read()).toEqual(["root onDisable", "shown onDisable", "root onDestroy", "shown onDestroy"]);
	frames(1);
	expect(Diary.read()).toEqual([]);
});

test("on one node every `onLoad` comes before the first `onEnable`", () => {
	Diary.read();
	const node = new Node("node");
	node.add(Diary);
	node.add(Diary);
	engine.scene.addChild(node);
	expect(Diary.read()).toEqual(["node onLoad", "node onLoad", "node onEnable", "node onEnable"]);
});

test("a component on a hidden node loads when it is first shown, and only once", () => {
	const root = level();
	engine.scene.addChild(root);
	Diary.read();
	const hidden = root.child("hidden")!;
	hidden.active = true;
	hidden.active = false;
	hidden.active = true;
	expect(Diary.read()).toEqual(["hidden onLoad", "hidden onEnable", "hidden onDisable", "hidden onEnable"]);
	frames(1);
	expect(Diary.read()).toContain("hidden start");
});

test.each<[string, (node: Node, diary: Diary) => void, (node: Node, diary: Diary) => void]>([
	["hidden", (node) => (node.active = false), (node) => (node.active = true)],
	["taken out", (node) => node.removeFromParent(), (node) => engine.scene.addChild(node)],
	["switched off", (_, diary) => (diary.enabled = false), (_, diary) => (diary.enabled = true)],
])("a component that is %s rests until it comes back", (_, out, back) => {
	const node = put("node");
	const diary = node.add(Diary);
	frames(1);
	Diary.read();
	out(node, diary);
	frames(2);
	back(node, diary);
	frames(1);
	expect(Diary.read()).toEqual(["node onDisable", "node onEnable", "node update"]);
});

test("a component that left before its start gets it when it comes back", () => {
	const diary = put("node").add(Diary);
	diary.enabled = false;
	frames(1);
	Diary.read();
	diary.enabled = true;
	frames(1);
	expect(Diary.read()).toEqual(["node onEnable", "node start", "node update"]);
});

test("a node that hides itself while it loads wakes nothing beneath it", () => {
	class Shy extends Component {
		override onLoad(): void {
			this.node.active = false;
		}
	}
	Diary.read();
	const root = new Node("root");
	root.add(Shy);
	put("child", root).add(Diary);
	engine.scene.addChild(root);
	expect(Diary.read()).toEqual([]);
});

test("an error in one update is logged and stops no other", () => {
	class Broken extends Component {
		override update(): void {
			throw new Error("broken");
		}
	}
	put("broken").add(Broken);
	put("node").add(Diary);
	Diary.read();
	frames(1);
	expect(Diary.read()).toContain("node update");
	expect(errors.splice(0)).toEqual([expect.stringContaining("broken")]);
});

test("components are found by class, subclasses too, and leave for good", () => {
	class Special extends Plain {}
	const node = put("node", engine.scene, 30, 40);
	const special = node.add(Special);
	expect([node.get(Plain), node.getAll(Plain).length, engine.scene.getBeneath(Special)]).toEqual([
		special,
		1,
		special,
	]);
	node.removeComponent(special);
	expect([node.get(Plain), special.valid, node.width]).toEqual([null, false, 30]);
});

test("what is held stands still with all beneath it, and goes on from there; all else goes on", () => {
	const held = put("level");
	const [doll, popup] = [put("doll", held), put("popup")];
	const calls: string[] = [];
	const data = { name: "doll", bones: [{ name: "root" }], slots: [], motions: { waves: { length: 1 } } };
	for (const node of [doll, popup]) {
		const note = (what: string) => () => void calls.push(`${node.name} ${what}`);
		node.add(Plain).after(1, note("timer"));
		tween(node).to(1, { x: 60 }).call(note("tween")).start();
		const clips = node.add(KeyframeClips);
		clips.clips = [
			{
				name: "rises",
				length: 1,
				frames: [
					{ time: 0, y: 0 },
					{ time: 1, y: 60 },
				],
			},
		];
		clips.play();
		const figure = node.add(Skeleton);
		figure.data = data;
		figure.play("waves");
		figure.onComplete = note("figure");
	}
	const steps = vi.spyOn(physics, "advance");
	frames(30);
	const [place, fallen] = [doll.position, steps.mock.calls.length];
	engine.hold(held);
	seconds(20);
	expect(calls).toEqual(["popup timer", "popup tween", "popup figure"]);
	expect([doll.position, popup.position, steps.mock.calls.length]).toEqual([place, { x: 60, y: 60 }, fallen]);
	engine.release();
	seconds(0.4);
	expect(calls).toHaveLength(3);
	seconds(0.2);
	expect(calls.slice(3)).toEqual(["doll timer", "doll tween", "doll figure"]);
	expect(doll.position).toEqual({ x: 60, y: 60 });
});

test("pausing the scene halts updates, pausing all halts input, too; answers and wall-clock timers go on", () => {
	const calls: string[] = [];
	const stop = engine.during("input", () => calls.push("input"));
	put("node").add(
		class extends Component {
			override update(): void {
				calls.push("update");
			}
		},
	);
	for (const what of ["scene", "all"] as const) {
		engine.pause(what);
		clock.answer(() => calls.push("answer"));
		clock.after(0, () => calls.push("alarm"));
		frames(1);
		calls.push("|");
	}
	engine.resume("scene");
	engine.resume("all");
	frames(1);
	stop();
	expect(calls.join(" ")).toBe("answer alarm input | answer alarm | input update");
});
