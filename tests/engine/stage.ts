import { afterEach, beforeEach, expect, vi } from "vitest";
import { Component, engine, Node } from "../../engine";

/** Messages that the engine has logged in the running test; one that expects some empties the list. */
export const errors: string[] = [];

/** An empty scene for each test, which fails when the engine logs an error that it does not expect. */
export function freshScene(): void {
	beforeEach(() => {
		engine.reset();
		errors.length = 0;
		vi.spyOn(console, "error").mockImplementation((...message) => {
			errors.push(message.join(" "));
		});
	});
	afterEach(() => {
		vi.restoreAllMocks();
		expect(errors).toEqual([]);
	});
}

/** Runs so many frames of a sixtieth of a second. */
export function frames(count: number): void {
	for (let i = 0; i < count; i++) engine.step(1 / 60);
}

/** Runs the frames that fit into so many seconds. */
export function seconds(time: number): void {
	frames(Math.round(time * 60));
}

/** A node in the running scene or under a parent. */
export function put(name: string, parent: Node = engine.scene, width = 0, height = 0): Node {
	const node = new Node(name, width, height);
	parent.addChild(node);
	return node;
}

/** A component without behaviour, for timers and owners. */
export class Plain extends Component {}

/** Writes down its hooks: "root onLoad". */
export class Diary extends Component {
	static lines: string[] = [];
	/** Gives back what was written and begins a new page. */
	static read(): string[] {
		return Diary.lines.splice(0);
	}
	private note(what: string): void {
		Diary.lines.push(`${this.node.name} ${what}`);
	}
	override onLoad(): void {
		this.note("onLoad");
	}
	override onEnable(): void {
		this.note("onEnable");
	}
	override start(): void {
		this.note("start");
	}
	override update(): void {
		this.note("update");
	}
	override onDisable(): void {
		this.note("onDisable");
	}
	override onDestroy(): void {
		this.note("onDestroy");
	}
}
