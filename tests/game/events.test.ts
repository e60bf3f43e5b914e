import { beforeEach, expect, it } from "vitest";
import { EventManager } from "../../game/scripts/managers/EventManager";
import { errors, freshScene } from "../engine/stage";

freshScene();

interface Told {
	win: unknown[];
	lose: [];
}

let bus: EventManager<Told>;
let heard: string[];
const hear = (name: string) => () => void heard.push(name);

beforeEach(() => {
	bus = new EventManager<Told>();
	heard = [];
});

it("calls lasting listeners in order, then those for once, on their owners and with the values", () => {
	const owner = { seen: [] as unknown[] };
	bus.once("win", hear("once"));
	bus.on("win", hear("first"));
	bus.on(
		"win",
		function (this: typeof owner, ...values) {
			this.seen = values;
		},
		owner,
	);
	bus.on("win", hear("last"));
	bus.emit("win", 1, "two");
	bus.emit("win", 3);
	expect(heard).toEqual(["first", "last", "once", "first", "last"]);
	expect(owner.seen).toEqual([3]);
});

it("forgets all that one owner listens to, and nothing else", () => {
	const [a, b] = [{}, {}];
	for (const owner of [a, b]) {
		bus.on("win", hear("win"), owner);
		bus.once("lose", hear("lose"), owner);
	}
	bus.forget(a);
	bus.emit("win");
	bus.emit("lose");
	expect(heard).toEqual(["win", "lose"]);
});

it("drops a callback of one owner, of all owners, or a whole event", () => {
	const callback = hear("shared");
	const [a, b] = [{}, {}];
	for (const owner of [a, a, b]) bus.on("win", callback, owner);
	bus.off("win", callback, a);
	bus.emit("win");
	expect(heard).toHaveLength(1);
	bus.off("win", callback);
	bus.on("win", hear("other"));
	bus.remove("win");
	bus.remove("lose");
	bus.emit("win");
	expect(heard).toHaveLength(1);
	bus.on("win", hear("other"));
	bus.once("lose", hear("other"));
	bus.removeAll();
	for (const name of ["win", "lose"] as const) bus.emit(name);
	expect(heard).toHaveLength(1);
});

it("meets who comes during an emit, and no longer calls who goes", () => {
	const late = hear("late");
	const gone = hear("gone");
	bus.on("win", () => {
		bus.off("win", gone);
		bus.on("win", late);
		bus.once("win", hear("once"));
	});
	bus.on("win", gone);
	bus.emit("win");
	expect(heard).toEqual(["late", "once"]);
});

it("calls a listener for once only once, also when it emits the same event", () => {
	bus.once("win", () => {
		heard.push("once");
		bus.emit("win");
	});
	bus.emit("win");
	expect(heard).toEqual(["once"]);
});

it("goes on after a listener that fails", () => {
	bus.on("win", () => {
		throw new Error("oh");
	});
	bus.on("win", hear("next"));
	bus.emit("win");
	expect(heard).toEqual(["next"]);
	expect(errors.splice(0)).toHaveLength(1);
});
