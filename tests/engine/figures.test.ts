import { describe, expect, test } from "vitest";
import {
	columnsOf,
	edgesOf,
	isShownAt,
	KeyframeClips,
	type MotionData,
	type Node,
	type Picture,
	placeOnPicture,
	Skeleton,
	type SkeletonData,
} from "../../engine";
import { errors, frames, freshScene, put, seconds } from "./stage";

freshScene();

const picture = (name: string): Picture => ({ name, width: 10, height: 10 });

const doll: SkeletonData = {
	name: "doll",
	bones: [
		{ name: "root" },
		{ name: "body", parent: "root", y: 50 },
		{ name: "hand", parent: "body", x: 20, angle: 90 },
	],
	slots: [
		{ name: "coat", bone: "body", picture: picture("coat") },
		{ name: "hat", bone: "body", y: 30 },
		{ name: "cup", bone: "hand", x: 5, picture: picture("cup") },
	],
	skins: { party: { hat: picture("cap"), coat: picture("suit") } },
	motions: {
		idle: { length: 0.5 },
		wave: {
			length: 1,
			events: [
				{ time: 1, name: "out" },
				{ time: 0.5, name: "Sound/hit" },
			],
			pose: (time, pose) => {
				pose.bone("body", { x: time * 10, angle: time * 90 });
				pose.bone("tail", { x: 1 });
				pose.picture("cup", time < 1 ? picture("glass") : null);
				pose.fade("coat", 1 - time / 2);
			},
		},
		blink: { length: 0 },
	},
};

function figure(parent?: Node): { skeleton: Skeleton; heard: string[] } {
	const skeleton = put("figure", parent).add(Skeleton);
	skeleton.data = doll;
	const heard: string[] = [];
	skeleton.onComplete = () => heard.push(`end of ${skeleton.animation}`);
	skeleton.onEvent = (name) => heard.push(name);
	return { skeleton, heard };
}

describe("completions and events", () => {
	test.each<[string, (skeleton: Skeleton, heard: string[]) => void, number, string[]]>([
		["a one-shot completes once", (s) => s.play("idle"), 3, ["end of idle"]],
		["a loop completes in every pass", (s) => s.play("idle", true), 1.5, Array(3).fill("end of idle")],
		[
			"events come in order, the last one before the end",
			(s) => s.play("wave"),
			2,
			["Sound/hit", "out", "end of wave"],
		],
		["one without length completes in the next frame", (s) => s.play("blink"), 1 / 60, ["end of blink"]],
		[
			"a missing one changes nothing",
			(s) => {
				s.play("idle");
				expect(s.play("run")).toBeNull();
			},
			1,
			["end of idle"],
		],
		[
			"a replaced one never completes",
			(s) => {
				s.play("idle");
				s.play("wave");
			},
			0.9,
			["Sound/hit"],
		],
		[
			"the same name begins anew",
			(s) => {
				s.play("wave");
				seconds(0.4);
				s.play("wave");
			},
			0.4,
			[],
		],
		[
			"a plain start leaves the listener, a new listener silences the old one",
			(s, heard) => {
				s.play("idle");
				s.play("blink");
				s.onComplete = () => heard.push("new");
			},
			1,
			["new"],
		],
		[
			"a listener may start the next one",
			(s, heard) => {
				s.play("blink");
				s.onComplete = () => {
					heard.push(s.animation);
					if (s.animation === "blink") s.play("idle");
				};
			},
			2,
			["blink", "idle"],
		],
		[
			"a listener may destroy the figure",
			(s, heard) => {
				s.play("idle", true);
				s.onComplete = () => {
					heard.push("end");
					s.node.destroy();
				};
			},
			2,
			["end"],
		],
		[
			"an event that starts another animation keeps the old one from completing",
			(s) => {
				s.play("wave")!.onEvent = (name) => name === "out" && s.play("idle");
			},
			2,
			["Sound/hit", "out", "end of idle"],
		],
	])("%s", (_, act, time, expected) => {
		const { skeleton, heard } = figure();
		act(skeleton, heard);
		seconds(time);
		expect(heard).toEqual(expected);
	});
});

test("a run's own listener hears that run alone", () => {
	const { skeleton } = figure();
	const heard: string[] = [];
	skeleton.play("wave")!.onEvent = (name) => heard.push(name);
	seconds(1);
	skeleton.play("wave");
	seconds(1);
	expect(heard).toEqual(["Sound/hit", "out"]);
});

test("the name of an animation is kept after its end and on a node never shown", () => {
	const { skeleton } = figure();
	skeleton.play("idle");
	seconds(1);
	expect(skeleton.animation).toBe("idle");
	const parent = put("hidden");
	parent.active = false;
	const hidden = figure(parent).skeleton;
	hidden.play("wave");
	hidden.play("run");
	expect(hidden.animation).toBe("wave");
});

test.each<[string, (skeleton: Skeleton, rests: boolean) => void]>([
	["hidden", (s, rests) => (s.node.active = !rests)],
	["switched off", (s, rests) => (s.enabled = !rests)],
	["paused", (s, rests) => (s.paused = rests)],
	["frozen", (s, rests) => (s.timeScale = rests ? 0 : 1)],
])("a figure that is %s stands still and goes on from the same place", (_, rest) => {
	const { skeleton, heard } = figure();
	skeleton.play("idle");
	seconds(0.3);
	rest(skeleton, true);
	seconds(1);
	expect(heard).toEqual([]);
	rest(skeleton, false);
	frames(11);
	expect(heard).toEqual([]);
	frames(1);
	expect(heard).toEqual(["end of idle"]);
});

test("time can run faster", () => {
	const { skeleton, heard } = figure();
	skeleton.timeScale = 2;
	skeleton.play("idle");
	frames(15);
	expect(heard).toEqual(["end of idle"]);
});

/** "coat 0,50 cup 20,55": what is drawn and where. */
const drawn = (skeleton: Skeleton) =>
	skeleton
		.posed()
		.map(({ picture, x, y }) => `${picture.name} ${Math.round(x)},${Math.round(y)}`)
		.join(" ");

describe("poses", () => {
	test("slots follow their bones and what the motion shows", () => {
		const { skeleton } = figure();
		expect(drawn(skeleton)).toBe("coat 0,50 cup 20,55");
		skeleton.paused = true;
		skeleton.play("wave");
		expect(drawn(skeleton)).toBe("coat 0,50 glass 20,55");
		skeleton.paused = false;
		seconds(1);
		expect(drawn(skeleton)).toBe("coat 10,50");
		expect(skeleton.posed()[0]).toMatchObject({ opacity: 0.5, a: expect.closeTo(0), b: expect.closeTo(1) });
		skeleton.toSetupPose();
		expect(drawn(skeleton)).toBe("coat 0,50 cup 20,55");
	});

	test("a picture bends softly from another bone to its own", () => {
		const { skeleton } = figure();
		const [coat, ...others] = doll.slots;
		const bending = { ...coat, bends: { with: "root", from: -5, to: 5 } };
		const pose: MotionData["pose"] = (_, pose) => pose.bone("body", { angle: 90, y: -50 });
		skeleton.data = {
			...doll,
			name: "bends",
			slots: [bending, ...others],
			motions: { lies: { length: 1, pose } },
		};
		skeleton.play("lies");
		const [{ bend, ...slot }] = skeleton.posed();
		const edges = edgesOf({ ...slot, bend: bend! });
		const near = (x: number, y: number) => ({ x: expect.closeTo(x), y: expect.closeTo(y) });
		expect(edges[0].slice(0, 2)).toEqual([near(-5, -5), near(-5, 5)]);
		expect(edges.at(-1)!.slice(0, 2)).toEqual([near(-5, -5), near(5, -5)]);
		// Whoever looks there finds the place of the picture again.
		const { width, height } = slot.picture;
		for (const [left, right, down] of edges.slice(1, -1)) {
			const at = { x: left.x + (right.x - left.x) / 4, y: left.y + (right.y - left.y) / 4 };
			const place = placeOnPicture({ ...slot, bend: bend! }, at)!;
			expect([place.x / width, place.y / height]).toEqual([
				expect.closeTo(-0.25, 1),
				expect.closeTo(0.5 - down, 1),
			]);
		}
		skeleton.toSetupPose();
		expect(skeleton.posed()[0].bend).toBeUndefined();
	});

	test("what is round turns aside: its middle moves, its outline stays", () => {
		const { skeleton } = figure();
		const [coat, ...others] = doll.slots;
		const pose: MotionData["pose"] = (_, pose) => pose.bone("body", { aside: 2 });
		skeleton.data = {
			...doll,
			name: "turns",
			slots: [{ ...coat, round: 5 }, ...others],
			motions: { looks: { length: 1, pose } },
		};
		expect(skeleton.posed()[0].turn).toBeUndefined();
		skeleton.play("looks");
		const [{ picture, turn }] = skeleton.posed();
		const columns = columnsOf(picture.width, turn!);
		const seenAt = (from: number) => columns.find((column) => Math.abs(column[0] - from) < 1e-6)?.[1];
		expect([0, 0.5, 1].map(seenAt)).toEqual([0, 0.5 + 2 / picture.width, 1]);
	});

	test("a leg is felt all the way down, also where its foot stands otherwise", () => {
		const own = { a: -0.96, b: -0.49, c: -0.5, d: 0.96, x: 31, y: 48 };
		const foot = { a: -1.08, b: 0, c: 0, d: 1.08, x: 35, y: 49 };
		const bend = { foot, from: -14, to: -2, isJoint: true };
		const leg = {
			name: "leg",
			index: 0,
			picture: { name: "leg", width: 90, height: 112 },
			opacity: 1,
			...own,
			bend,
		};
		const heights = [0, 10, 20, 30, 40, 50, 60, 70, 80];
		expect(heights.filter((y) => !isShownAt(leg, { x: 35, y }))).toEqual([]);
		expect(isShownAt(leg, { x: 100, y: 40 })).toBe(false);
	});

	test("a picture that goes round a joint is as wide there as elsewhere, however sharply it bends", () => {
		const picture = { name: "sleeve", width: 10, height: 60 };
		const upright = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
		for (const degrees of [30, 90, 150]) {
			const [cos, sin] = [Math.cos, Math.sin].map((part) => part((degrees * Math.PI) / 180));
			const bend = { foot: upright, from: 15, to: -15, isJoint: true };
			const edges = edgesOf({ picture, a: cos, b: sin, c: -sin, d: cos, x: 0, y: 0, bend });
			for (const [left, right] of edges)
				expect(Math.hypot(right.x - left.x, right.y - left.y)).toBeCloseTo(10);
			const [left, right] = edges.at(-1)!;
			expect((left.x + right.x) / 2).toBeCloseTo(30 * sin);
			expect((left.y + right.y) / 2).toBeCloseTo(-30 * cos);
		}
	});

	test("what stands on a skewed bone leans over, what lies on it stays level, and all of it comes back", () => {
		const { skeleton } = figure();
		const pose: MotionData["pose"] = (_, pose) => pose.bone("body", { skew: 30 });
		skeleton.data = { ...doll, name: "leans", motions: { leans: { length: 1, pose } } };
		skeleton.play("leans");
		const [coat] = skeleton.posed();
		expect([coat.a, coat.b, coat.c, coat.d]).toEqual(
			[1, 0, -0.5, Math.sqrt(0.75)].map((value) => expect.closeTo(value)),
		);
		skeleton.toSetupPose();
		expect(skeleton.posed()[0]).toMatchObject({ c: expect.closeTo(0), d: 1 });
	});

	test("an animation that ends elsewhere stays there, however often it is told to begin again", () => {
		const { skeleton, heard } = figure();
		const { length, pose } = doll.motions.wave;
		skeleton.data = { ...doll, name: "falls", motions: { falls: { length, pose, stays: true } } };
		skeleton.play("falls", true);
		seconds(2.5);
		expect(drawn(skeleton)).toBe("coat 10,50");
		expect(heard).toEqual(Array(2).fill("end of falls"));
		skeleton.play("falls", true);
		expect(drawn(skeleton)).toBe("coat 0,50 glass 20,55");
	});

	test("skins change in play and are listed in order", () => {
		const { skeleton } = figure();
		expect([skeleton.skin, skeleton.skins]).toEqual(["default", ["default", "party"]]);
		skeleton.skin = "party";
		expect(drawn(skeleton)).toBe("suit 0,50 cap 0,80 cup 20,55");
		skeleton.skin = "beach";
		expect(skeleton.skin).toBe("party");
		skeleton.skin = "default";
		expect(drawn(skeleton)).toBe("coat 0,50 cup 20,55");
	});

	test("what a motion leaves in the hand stays there until the figure gets something else", () => {
		const { skeleton } = figure();
		const gets: MotionData = {
			length: 1,
			keeps: ["cup"],
			pose: (_, pose) => pose.picture("cup", picture("gift")),
		};
		const skins = { mug: { cup: picture("mug") } };
		skeleton.data = { ...doll, skins, motions: { ...doll.motions, gets } };
		const emptyHanded = skeleton.remember();
		skeleton.play("gets");
		skeleton.play("idle");
		emptyHanded();
		expect(drawn(skeleton), "when it is taken back").not.toContain("gift");
		skeleton.play("gets");
		skeleton.play("idle");
		expect(drawn(skeleton)).toContain("gift");
		skeleton.play("wave");
		expect(drawn(skeleton)).toContain("glass");
		skeleton.play("idle");
		expect(drawn(skeleton)).toContain("gift");
		skeleton.letGo();
		expect(drawn(skeleton), "until it lets go").not.toContain("gift");
		skeleton.play("gets");
		skeleton.play("idle");
		skeleton.wear("mug");
		expect(drawn(skeleton)).toContain("mug");
	});

	test("a slot stays cleared through later animations and can be filled from another figure", () => {
		const [{ skeleton }, { skeleton: other }] = [figure(), figure()];
		skeleton.clearSlot("cup");
		skeleton.play("wave");
		frames(2);
		expect(drawn(skeleton)).toBe("coat 0,50");
		skeleton.copySlot("cup", other);
		expect(drawn(skeleton)).toContain("cup");
	});

	test("other data clears animation and skin; a scene may name them before the data", () => {
		const { skeleton } = figure();
		skeleton.play("idle");
		skeleton.skin = "party";
		skeleton.data = { ...doll };
		expect([skeleton.animation, skeleton.skin]).toEqual(["", "default"]);
		const early = put("early").add(Skeleton);
		early.skin = "party";
		early.animation = "idle";
		early.data = doll;
		expect([early.animation, early.skin]).toEqual(["idle", "party"]);
	});
});

test("nodes under BONE_NODES follow their bones, one step or several away", () => {
	const { skeleton } = figure();
	const root = put("BONE:root", put("BONE_NODES", skeleton.node));
	const body = put("BONE:body", root);
	const near = put("BONE:hand", body);
	const far = put("BONE:hand", root);
	const ring = put("ring", far);
	ring.x = 5;
	skeleton.play("wave");
	seconds(1);
	// The body stands at (10, 50), turned by 90 degrees; the hand lies 20 along it, turned by 90 more.
	for (const hand of [near, far]) {
		const { x, y } = hand.toWorld();
		expect([x, y]).toEqual([expect.closeTo(10), expect.closeTo(70)]);
	}
	expect(ring.toWorld()).toEqual({ x: expect.closeTo(5), y: expect.closeTo(70) });
	expect([body.angle, Math.abs(far.angle)]).toEqual([90, expect.closeTo(180)]);
});

test("a motion that fails is logged, and the figures beside it go on", () => {
	const { skeleton: broken } = figure();
	const fails = () => {
		throw new Error("broken");
	};
	broken.data = { ...doll, motions: { fall: { length: 1, pose: fails } } };
	put("BONE_NODES", broken.node);
	const { skeleton } = figure();
	const hand = put("BONE:body", put("BONE_NODES", skeleton.node));
	broken.play("fall");
	skeleton.play("wave");
	frames(30);
	expect(hand.x).toBeCloseTo(5, 0);
	expect(drawn(broken)).toBe("coat 0,50 cup 20,55");
	expect(errors.splice(0)).toContainEqual(expect.stringContaining('a motion of "doll"'));
});

test("a slow motion gets a new pose now and then, and still ends in its last one", () => {
	const { skeleton } = figure();
	const seen = new Set<number>();
	const pose: MotionData["pose"] = (time) => seen.add(time);
	skeleton.data = { ...doll, motions: { rest: { length: 1, every: 0.1, pose } } };
	skeleton.play("rest");
	for (let frame = 0; frame < 70; frame++) {
		frames(1);
		skeleton.posed();
	}
	expect(seen.size).toBeGreaterThanOrEqual(10);
	expect(seen.size).toBeLessThanOrEqual(13);
	expect(Math.max(...seen)).toBe(1);
});

test("a slow motion that goes round works its poses out once, and shows new clothes at once", () => {
	const { skeleton } = figure();
	let asked = 0;
	const pose: MotionData["pose"] = () => asked++;
	skeleton.data = { ...doll, motions: { rest: { length: 1, every: 0.1, pose } } };
	skeleton.play("rest", true);
	const forSeconds = (count: number) => {
		for (let frame = 0; frame < 60 * count; frame++) {
			frames(1);
			skeleton.posed();
		}
	};
	forSeconds(3);
	const before = asked;
	forSeconds(3);
	expect(asked).toBe(before);
	expect(drawn(skeleton)).toContain("coat");
	skeleton.clearSlot("coat");
	expect(drawn(skeleton)).not.toContain("coat");
	skeleton.copySlot("coat", figure().skeleton);
	expect(drawn(skeleton)).toContain("coat");
});

test("keyframe clips move their node from the start, loop when they say so, and stop where they are", () => {
	const node = put("node");
	const clips = node.add(KeyframeClips);
	clips.clips = [
		{
			name: "fly",
			length: 1,
			frames: [
				{ time: 0, x: 10, opacity: 255 },
				{ time: 0.5, x: 20 },
				{ time: 1, x: 0, opacity: 0 },
			],
		},
		{
			name: "swing",
			length: 0.4,
			loop: true,
			frames: [
				{ time: 0, angle: 0 },
				{ time: 0.4, angle: 40 },
			],
		},
	];
	clips.play();
	expect(node.x).toBe(10);
	seconds(0.75);
	expect([node.x, node.opacity]).toEqual([expect.closeTo(10), expect.closeTo(63.75)]);
	seconds(1);
	expect([node.x, node.opacity]).toEqual([0, 0]);
	clips.play("swing");
	clips.play("unknown");
	seconds(0.5);
	expect(node.angle).toBeCloseTo(10);
	clips.stop();
	seconds(0.5);
	expect(node.angle).toBeCloseTo(10);
});

test("fingers are seen only around what the hand holds", () => {
	const { skeleton } = figure();
	const [, , cup] = doll.slots;
	const slots = [cup, { name: "fingers", bone: "hand", picture: picture("fingers"), withLast: true }];
	skeleton.data = { ...doll, slots };
	const seen = () => skeleton.posed().map(({ name }) => name);
	expect(seen()).toEqual(["cup", "fingers"]);
	skeleton.clearSlot("cup");
	expect(seen()).toEqual([]);
});
