/*
 * Lets a porter hold a door and compares, in world coordinates, his hand with the door and with
 * the fingers drawn over it. The distances are taken once while he idles and once after his arm
 * has gone up, so a held thing that stayed behind would show.
 */
import { expect, test } from "vitest";
import { carry, posing } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { carrying } from "../../content/scene/crowd";
import { placedThing, put } from "../../content/scene/findScene";
import { person } from "../../content/scene/people";
import { Thing } from "../../content/scene/thing";
import { engine, instantiate, type Node, Skeleton } from "../../engine";
import { bringIcons } from "../../tools/bringIcons";
import { freshScene, seconds } from "../engine/stage";

freshScene();
bringIcons(["man", "door"]);

/** From the elbow to the middle of a hand that holds something. */
const FOREARM = 60;

/** Where somebody's right hand is drawn. */
function handOf(who: Node) {
	const { a, b, c, d, x, y } = who
		.get(Skeleton)!
		.posed()
		.find(({ name }) => name === "lowerR")!;
	// A positive determinant means that the bone is not mirrored.
	expect(a * d - b * c).toBeGreaterThan(0);
	// c and d are the bone's own y axis. Unturned they are 0 and 1, and the hand lies 60 below the
	// elbow.
	return who.toWorld({ x: x - c * FOREARM, y: y - d * FOREARM });
}

test("what somebody in a picture holds goes along with his hand, and his fingers lie on both", () => {
	const raises = posing({ handR: [120, 196], lean: -8 }, { carries: true });
	const porter = person("porter", "man", {}, { idle: carry(), raises }).at(-80, -250).scaled(1.2);
	const shown = carrying(porter, { right: put(icon("door", 100), 0, 20, 100) });
	const scene = instantiate(
		new Thing("scene").holding(
			shown.map((one, i) => (one instanceof Thing ? one : placedThing(one, `${i}`))),
		),
	);
	engine.scene.addChild(scene);
	// The order is that of drawing: the man, what he holds, then his fingers on top.
	const [who, door, fingers] = scene.children;
	const beside = () => {
		const [hand, held] = [handOf(who), door.toWorld({ x: 0, y: 0 })];
		const over = fingers.toWorld({ x: 0, y: 0 });
		expect(Math.hypot(over.x - hand.x, over.y - hand.y), "the fingers are those of the hand").toBeLessThan(4);
		return { x: held.x - hand.x, y: held.y - hand.y, height: hand.y };
	};
	seconds(0.5);
	const hanging = beside();
	who.get(Skeleton)!.play("raises");
	seconds(0.5);
	const raised = beside();
	// Without this rise the next check would prove nothing, since an arm at rest keeps the door
	// beside it anyway.
	expect(raised.height).toBeGreaterThan(hanging.height + 100);
	expect(Math.hypot(raised.x - hanging.x, raised.y - hanging.y)).toBeLessThan(14);
});
