import { describe, expect, it } from "vitest";
import * as kit from "../../content/kit/figures";
import * as everyMotion from "../../content/kit/figures/motions";
import { icon, iconBody } from "../../content/kit/icons";
import { Node } from "../../engine";
import type { Pose, SkeletonData } from "../../engine/skeleton/data";
import { Rig } from "../../engine/skeleton/rig";
import { bringIcons } from "../../tools/bringIcons";
import { iconBody as shipped } from "../../tools/icons";

const { breathe, cheer, creature, doll, faceNames, headNames, prop, skeleton } = kit;
bringIcons([...headNames, "cat", "cat-face", "cooking", "door"]);

const motions: Record<string, (options?: kit.MotionOptions) => kit.Motion> = { ...everyMotion };

/** All that a motion does at a moment. */
function moment(data: SkeletonData, name: string, time: number) {
	const bones: Record<string, number> = {};
	const pictures: Record<string, string | undefined> = {};
	const pose: Pose = {
		bone(bone, change) {
			if (!data.bones.some((known) => known.name === bone)) throw new Error(`${name} moves no bone ${bone}`);
			for (const [key, value] of Object.entries(change)) bones[`${bone} ${key}`] = value;
		},
		picture(slot, picture) {
			if (!data.slots.some((known) => known.name === slot)) throw new Error(`${name} fills no slot ${slot}`);
			pictures[slot] = picture?.name;
		},
		fade: () => {},
		worn: (slot) => data.slots.find(({ name }) => name === slot)?.picture ?? null,
	};
	data.motions[name].pose!(time, pose);
	return { bones, pictures };
}

const figures: Record<string, kit.Figure> = {
	doll: doll("woman", { clothes: "tunic" }),
	"fat doll that sits": doll("man", { build: "fat", pose: "sits" }),
	"child that lies": doll("girl", { build: "small", pose: "lies" }),
	animal: creature("cat"),
	thing: prop(icon("door")),
};

describe("figures", () => {
	it.each(Object.entries(figures))("%s: every motion runs through with sound numbers", (_, figure) => {
		const data = skeleton("figure", figure, motions);
		const known = new Set<string>();
		for (const bone of data.bones) {
			if (bone.parent) expect(known, bone.name).toContain(bone.parent);
			known.add(bone.name);
		}
		for (const slot of data.slots) expect(known, slot.name).toContain(slot.bone);
		for (const name in motions) {
			const { length } = data.motions[name];
			for (let step = 0; step <= 24; step++) {
				const { bones } = moment(data, name, (length * step) / 24);
				expect(
					Object.keys(bones).filter((key) => !Number.isFinite(bones[key])),
					name,
				).toEqual([]);
			}
		}
	});

	it("an animal's eyes go to where something happens, whichever way it stands", () => {
		const eyes = (mirrored: boolean, side: number) => {
			const rig = new Rig(skeleton("cat", creature("cat", { mirrored }), { breathe }));
			rig.facing = { x: side, y: 0 };
			rig.pose(rig.data.motions.breathe, 0);
			return rig.slots[rig.slotPlace("eyes")].picture;
		};
		expect(eyes(false, 0), "its own").toBeUndefined();
		expect(eyes(false, 1)).not.toBe(eyes(false, -1));
		expect(eyes(true, 1), "the whole animal is mirrored").toBe(eyes(false, -1));
	});

	it("a pan is held by its handle, in either hand and however it swings", () => {
		const pan = icon("cooking", 120);
		const place = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
		for (const side of ["left", "right"] as const) {
			const rig = new Rig(skeleton("cook", doll("woman"), { hit: kit.hit({ thing: pan, side }) }));
			const hand = side === "left" ? "L" : "R";
			for (let time = 0; time < rig.data.motions.hit.length; time += 0.1) {
				rig.pose(rig.data.motions.hit, time);
				rig.slotMatrix(rig.slotPlace(`grip${hand}`), place);
				const fingers = { x: place.x, y: place.y };
				rig.slotMatrix(rig.slotPlace(`thing${hand}`), place);
				const [x, y] = [0.38 * pan.width, -0.27 * pan.height];
				const handle = { x: place.a * x + place.c * y + place.x, y: place.b * x + place.d * y + place.y };
				expect(Math.hypot(handle.x - fingers.x, handle.y - fingers.y)).toBeLessThan(24);
			}
		}
	});

	it.each([
		["a small one who leans", { build: "small" }, { lean: -20, crouch: 20 }, 1.4],
		["a stout one who looks up", { build: "fat" }, { squash: 0.1, sway: 8, lean: 12 }, -1.2],
		["somebody who hangs", {}, { up: 30, tilt: 15, head: 20 }, 0.8],
	] as const)("%s touches that place of the scene", (_, look, stance, scale) => {
		const node = new Node("somebody");
		[node.x, node.y, node.scaleX, node.scaleY] = [-90, 40, scale, Math.abs(scale)];
		const shoulder = node.toWorld({ x: 60, y: 190 });
		const spot = [shoulder.x + 20, shoulder.y - 50] as const;
		const side = scale < 0 ? "left" : "right";
		const data = skeleton("toucher", doll("man", look), {
			presses: kit.handsOn(kit.posing(stance), { [side]: spot }),
		});
		const rig = new Rig(data);
		rig.pose(data.motions.presses.suited!(node)!, 0);
		const hand = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
		rig.slotMatrix(rig.slotPlace("clasp"), hand);
		const there = node.toWorld(hand);
		expect(Math.hypot(there.x - spot[0], there.y - spot[1])).toBeLessThan(3);
	});

	it("what both hands hold is between them, in every body, and a busy hand lets go", () => {
		const parcel = kit.inTwoHands(icon("door", 120), 0.4, 0.2);
		const places = (build: "fat" | "small", holdsIn: "left" | "right", stance: kit.Stance) => {
			const somebody = doll("man", { build, holdsIn, holds: parcel });
			const rig = new Rig(skeleton("holder", somebody, { holds: kit.posing(stance) }));
			rig.pose(rig.data.motions.holds, 0);
			const middle = (slot: string) => {
				const place = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
				rig.slotMatrix(rig.slotPlace(slot), place);
				return place.x;
			};
			const thing = middle(holdsIn === "left" ? "thingL" : "thingR");
			return [thing - middle("gripL"), middle("gripR") - thing];
		};
		for (const build of ["fat", "small"] as const)
			for (const side of ["left", "right"] as const) {
				const [left, right] = places(build, side, { legL: 0, legR: 0 });
				expect(left, `${build} ${side}`).toBeGreaterThan(10);
				expect(Math.abs(left - right), `${build} ${side}`).toBeLessThan(8);
			}
		const [left, right] = places("fat", "right", { handL: [130, 200], legL: 0, legR: 0 });
		expect(left).toBeGreaterThan(2 * Math.abs(right));
	});

	it("somebody's shadow falls to the same side when he has turned round, and farther away when he jumps", () => {
		for (const figure of [figures.doll, figures.animal]) {
			const shadowWhen = (how: kit.Moment) => {
				const { root, shadow } = figure.solve(how).bones;
				const turn = root.scaleX ?? 1;
				return { side: Math.sign(turn * (shadow.scaleX ?? 1)), away: turn * (shadow.x ?? 0) };
			};
			for (const turn of [1, -1]) {
				expect(shadowWhen({ turn }).side).toBe(1);
				expect(shadowWhen({ turn, up: 100 }).away).toBeGreaterThan(shadowWhen({ turn }).away + 10);
			}
		}
	});

	it.each([1, 1.7, 4])("loops close when they take %f times as long", (factor) => {
		const loops = [
			"breathe",
			"talk",
			"walk",
			"run",
			"cheer",
			"laugh",
			"rage",
			"dance",
			"sleep",
			"eat",
			"drink",
			"climb",
		];
		for (const name of loops) {
			const length = motions[name]().length * factor;
			const data = skeleton("figure", figures.doll, { it: motions[name]({ length }) });
			const [first, last] = [moment(data, "it", 0), moment(data, "it", length)];
			for (const key in first.bones)
				expect(last.bones[key], `${name} ${key}`).toBeCloseTo(first.bones[key], 3);
		}
	});

	it("rests where a motion has brought it, and goes on with all the others", () => {
		const { motions: made } = skeleton("figure", figures.doll, motions);
		expect(Object.keys(motions).filter((name) => made[name].stays)).toEqual(
			"shock faint lie sit kneel rise give take point turnAround turnBack runOff walkOff comeIn fall land hug appear vanish".split(
				" ",
			),
		);
	});

	it("keeps lengths exactly and puts events in order", () => {
		const wanted = cheer({ length: 2.35, speed: 3, events: { out: 9, hit: 0.5 } });
		expect(wanted.length).toBe(2.35);
		expect(wanted.events).toEqual([
			{ name: "hit", time: 0.5 },
			{ name: "out", time: 2.35 },
		]);
		expect(breathe({ speed: 2 }).length).toBe(breathe().length / 2);
	});

	it("stands still in its resting pose until a motion moves it", () => {
		const data = skeleton("figure", doll("man", { pose: "lies" }), { still: kit.still });
		for (const [key, value] of Object.entries(moment(data, "still", 0).bones)) {
			expect(value, key).toBeCloseTo(key.includes("scale") ? 1 : 0);
		}
	});

	it("wears the same pictures for the same look, and others as a skin", () => {
		const look = { clothes: "suit", top: "red" } as const;
		const data = skeleton(
			"nan",
			doll("man", look),
			{ idle: breathe },
			{
				same: doll("man", { ...look }),
				hat: doll("man", { ...look, hat: icon("top-hat") }),
				floats: doll("man", { ...look, shadow: false }),
			},
		);
		expect(data.skins?.floats).toEqual({ shadow: null });
		expect(Object.keys(data.skins?.same ?? {})).toEqual([]);
		expect(Object.keys(data.skins?.hat ?? {}), "nothing but the hat").toEqual(["hat"]);
	});

	it("shows the back of whatever is worn when it turns round", () => {
		const data = skeleton("nan", doll("man", { clothes: "suit", wears: icon("door") }), {
			turned: breathe({ back: true }),
			changed: breathe({ back: true, look: { clothes: "robe" } }),
		});
		for (const motion of ["turned", "changed"])
			expect(moment(data, motion, 0).pictures).toMatchObject({
				body: "back",
				gaze: undefined,
				chest: undefined,
			});
	});

	it("lets nobody breathe in step with his neighbour, and the same person alike in two pictures", () => {
		const { motions: made } = skeleton("nan", figures.doll, { breathe });
		const headAt = (x: number, y = 0) => {
			const node = new Node("nan");
			node.setPosition(x, y);
			const motion = made.breathe.suited!(node)!;
			return moment({ ...skeleton("nan", figures.doll, {}), motions: { motion } }, "motion", 0.5).bones;
		};
		expect(headAt(-200)).not.toEqual(headAt(-100));
		expect(headAt(-200, 300)).toEqual(headAt(-200));
	});

	describe("whoever has nothing to do", () => {
		const standing = (figure: kit.Figure, x: number, motion: kit.Motion = breathe()) => {
			const data = skeleton("nan", figure, { motion });
			const node = new Node("nan");
			node.setPosition(x, 0);
			const suited = data.motions.motion.suited?.(node) ?? data.motions.motion;
			return moment({ ...data, motions: { suited } }, "suited", 0);
		};
		const arms = (figure: kit.Figure, x: number) => {
			const { bones } = standing(figure, x);
			return ["armL", "elbowL", "armR", "elbowR"].map((bone) => Math.round(bones[`${bone} angle`]));
		};

		/** Where a slot's picture is seen of somebody who stands there, from his feet. */
		const placeOf = (slot: string, figure: kit.Figure, x: number, motion: kit.Motion = breathe()) => {
			const rig = new Rig(skeleton("nan", figure, { motion }));
			const node = new Node("nan");
			node.setPosition(x, 0);
			rig.pose(rig.data.motions.motion.suited?.(node) ?? rig.data.motions.motion, 0);
			const place = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
			rig.slotMatrix(rig.slotPlace(slot), place);
			return place;
		};

		it("stands in another way than his neighbours", () => {
			const ways = [-300, -200, -100, 0, 100, 200, 300].map((x) => `${arms(figures.doll, x)}`);
			for (let i = 1; i < ways.length; i++) expect(ways[i]).not.toBe(ways[i - 1]);
		});

		it("keeps a thing where it can be seen", () => {
			const holder = doll("woman", { holds: icon("door", 100) });
			for (const x of [-300, -200, -100, 0, 100, 200, 300])
				expect(placeOf("thingR", holder, x).x, `beside him at ${x}`).toBeGreaterThan(85);
		});

		it("is worried in another way than his neighbours, and keeps hold of what he has", () => {
			const places = [-300, -200, -100, 0, 100, 200, 300];
			const faces = places.map((x) => standing(figures.doll, x, kit.fret()).pictures.gaze);
			expect(faces).not.toContain(undefined);
			const hands = places.map((x) => `${Object.values(standing(figures.doll, x, kit.fret()).bones)}`);
			for (let i = 1; i < hands.length; i++) expect(hands[i]).not.toBe(hands[i - 1]);
			const holder = doll("woman", { holds: icon("door", 100) });
			const held = places.map((x) => standing(holder, x, kit.fret()).bones["armR angle"]);
			expect(new Set(held.map(Math.round)).size).toBe(1);
		});

		it("looks to the middle, unless he makes a face", () => {
			const gaze = (x: number, motion?: kit.Motion) => standing(figures.doll, x, motion).pictures.gaze;
			expect([-200, 0, 200].map((x) => gaze(x) !== undefined)).toEqual([true, false, true]);
			const angry = doll("woman", { face: "angry" });
			expect(standing(angry, -200).pictures.gaze).toBeUndefined();
		});

		it("holds out to the others the hand with which he speaks", () => {
			const raised = (x: number) => {
				const [left, right] = ["gripL", "gripR"].map((hand) => placeOf(hand, figures.doll, x, kit.talk()));
				return -left.x > right.x ? "left" : "right";
			};
			expect([-200, 200].map(raised)).toEqual(["right", "left"]);
		});
	});

	it("holds in the other hand what would be outside the screen", () => {
		const gets = cheer({ thing: icon("door", 140) });
		const { motions: made } = skeleton("nan", figures.doll, { gets });
		const holdsAt = (x: number) => {
			const node = new Node("nan");
			node.setPosition(x, 300);
			const motion = made.gets.suited?.(node) ?? made.gets;
			const { pictures } = moment({ ...skeleton("nan", figures.doll, {}), motions: { motion } }, "motion", 0);
			return ["thingL", "thingR"].filter((slot) => pictures[slot]);
		};
		expect([40, 375, 710].map(holdsAt)).toEqual([["thingR"], ["thingR"], ["thingL"]]);
	});

	it("gives an animal a body of which there is only a face", () => {
		const has = (name: "cat" | "cat-face") => creature(name).bones.some((bone) => bone.name === "armL");
		expect([has("cat"), has("cat-face")]).toEqual([false, true]);
	});

	it("takes every head apart into shapes that its icon has, with a mouth for a mouth", () => {
		for (const name of headNames) {
			const shapes = iconBody(name).match(/<(path|circle|ellipse|rect)\b[^>]*>/g)!;
			const cut = kit.headCut(name);
			for (const number of [...cut.bareShapes, ...cut.eyeShapes]) expect(shapes[number], name).toBeDefined();
			expect(
				cut.eyeShapes.some((number) => shapes[number].includes("#7d4533")),
				name,
			).toBe(true);
			for (const number of cut.mouthShapes) expect(shapes[number], name).toMatch(/#99083/);
		}
	});

	it("uses no icon's name for clothes, faces and slots, which would ship the icon", () => {
		const words = [...kit.clothesNames, ...faceNames, ...figures.doll.slots.map(({ name }) => name)];
		expect(words.filter((word) => shipped(word) !== undefined)).toEqual([]);
	});

	it("draws every face", () => {
		for (const face of faceNames) {
			for (const slot of doll("old-woman", { face }).slots) {
				const svg = slot.picture?.svg;
				if (svg)
					expect(typeof svg === "function" ? svg() : svg, `${face} ${slot.name}`).not.toMatch(
						/NaN|undefined/,
					);
			}
		}
	});
});
