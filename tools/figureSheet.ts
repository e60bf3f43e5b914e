import * as kit from "../content/kit/figures";
import { addIcons, type IconName, icon } from "../content/kit/icons";
import type { SkeletonData } from "../engine/skeleton/data";
import { type Matrix, Rig } from "../engine/skeleton/rig";
import { iconBody, iconNames } from "./icons";

/** A figure at a moment of a motion, as SVG around its feet. */
function draw(data: SkeletonData, motion: string, time: number): string {
	const rig = new Rig(data);
	rig.pose(data.motions[motion], time);
	const place: Matrix = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };
	return data.slots
		.map((slot, index) => {
			const { picture = slot.picture, opacity } = rig.slots[index];
			if (!picture) return "";
			rig.slotMatrix(index, place);
			const { a, b, c, d, x, y } = place;
			const { width, height } = picture;
			const markup = typeof picture.svg === "function" ? picture.svg() : picture.svg;
			const matrix = [a, -b, -c, d, x, -y].map((value) => value.toFixed(4)).join(" ");
			return `<g transform="matrix(${matrix}) translate(${-width / 2} ${-height / 2})" opacity="${opacity}"><svg width="${width}" height="${height}">${markup}</svg></g>`;
		})
		.join("");
}

function cell(label: string, body: string, width = 320, height = 500, scale = 0.5): string {
	return `<div class="cell"><svg width="${width * scale}" height="${height * scale}" viewBox="${-width / 2} ${-height + 40} ${width} ${height}">${body}</svg>${label}</div>`;
}

const { skeleton, doll, creature, prop } = kit;
const one = (figure: kit.Figure) => draw(skeleton("figure", figure, { idle: kit.breathe }), "idle", 0);

const LOOKS: readonly [kit.HeadName, kit.Look][] = [
	["woman", { clothes: "tunic", top: "pink" }],
	["man-beard", { clothes: "shirt", top: "blue" }],
	["man", { clothes: "suit", top: "navy", trim: "red", hair: "black" }],
	["woman-curly-hair", { clothes: "frock", top: "white", bottom: "red", trim: "gold", hair: "brown" }],
	["woman-with-veil", { clothes: "gown", top: "white", bottom: "white", trim: "rosy" }],
	["old-man", { clothes: "robe", top: "teal", trim: "beige", bottom: "brown" }],
	["woman-police-officer", { clothes: "uniform", top: "blue", trim: "gold" }],
	[
		"man-construction-worker",
		{ clothes: "overalls", top: "red", bottom: "blue", trim: "gold", build: "fat" },
	],
	["woman-cook", { clothes: "apron", top: "sky", trim: "white" }],
	["woman-red-hair", { clothes: "swimsuit", top: "purple", trim: "yellow", shoes: "none", skin: "light" }],
	["man-curly-hair", { clothes: "trunks", bottom: "orange", shoes: "none", skin: "tan", hair: "black" }],
	["person-blonde-hair", { clothes: "towel", top: "white", shoes: "none" }],
	["boy", { clothes: "sporty", top: "green", bottom: "white", trim: "yellow", build: "small" }],
	[
		"girl",
		{ clothes: "frock", top: "yellow", bottom: "yellow", trim: "red", pattern: "flowers", build: "small" },
	],
	["baby", { clothes: "tshirt", top: "mint", bottom: "mint", build: "tiny", pattern: "dots", trim: "white" }],
	["old-woman", { clothes: "tunic", top: "purple", pattern: "flowers", trim: "rosy", build: "fat" }],
	["man-bald", { clothes: "shirt", top: "white", trim: "sky", pattern: "stripes", build: "thin" }],
	["princess", { clothes: "gown", top: "pink", bottom: "rosy", trim: "gold" }],
	["man-mage", { clothes: "robe", top: "blue", trim: "gold", bottom: "purple", build: "tall" }],
	["man-white-hair", { clothes: "tshirt", top: "red", trim: "beige", pattern: "checks", pose: "sits" }],
	["woman-blonde-hair", { clothes: "frock", top: "sky", trim: "white", pose: "kneels" }],
	["man-red-hair", { clothes: "shirt", top: "green", holds: icon("hammer", 110) }],
	["woman-white-hair", { clothes: "shirt", top: "black", hat: icon("top-hat", 170) }],
	["ninja", { clothes: "shirt", top: "black", bottom: "black" }],
];

const isMotion = (value: unknown): value is () => kit.Motion => typeof value === "function";
const MOTIONS = Object.entries(kit).filter(
	([name, value]) =>
		isMotion(value) &&
		!["skeleton", "doll", "creature", "prop", "motion", "swing", "through", "wider", "headCut"].includes(
			name,
		),
) as [string, () => kit.Motion][];

/** A page with all figures of a kind. */
export function sheet(kind: string, wanted: string): string {
	addIcons(Object.fromEntries(iconNames().map((name) => [name, iconBody(name)!])));
	const cells: string[] = [];
	if (kind === "heads")
		for (const name of kit.headNames)
			cells.push(cell(name, one(doll(name, { top: "green" })), 300, 500, 0.45));
	if (kind === "clothes")
		for (const [name, look] of LOOKS)
			cells.push(cell(`${look.clothes} ${look.build ?? ""}`, one(doll(name, look)), 330, 520, 0.6));
	if (kind === "faces") {
		for (const face of kit.faceNames) {
			const heads = [
				["woman", "tunic"],
				["man-beard", "shirt"],
				["old-man", "shirt"],
				["girl", "frock"],
				["princess", "gown"],
				["baby", "tshirt"],
			] as const;
			for (const [name, clothes] of heads) {
				cells.push(
					cell(`${face} ${name}`, one(doll(name, { clothes, face, top: "pink" })), 260, 300, 0.62).replace(
						/viewBox="[^"]*"/,
						'viewBox="-130 -460 260 300"',
					),
				);
			}
		}
	}
	if (kind === "motions") {
		for (const [name, make] of MOTIONS.filter(([name]) => !wanted || wanted.split(",").includes(name))) {
			const thing = /eat|drink|hit|give|work|take/.test(name) ? { holds: icon("hammer", 100) } : {};
			const data = skeleton("figure", doll("woman", { clothes: "tunic", top: "pink", ...thing }), {
				it: make,
			});
			const shots = [0, 0.2, 0.4, 0.6, 0.8, 1].map((share) =>
				cell("", draw(data, "it", share * data.motions.it.length), 560, 560, 0.3),
			);
			cells.push(`<div class="cell">${shots.join("")}<br>${name}</div>`);
		}
	}
	if (kind === "creatures") {
		const animals: IconName[] = ["cat", "dog", "ghost", "robot", "snowman", "tiger"];
		for (const name of animals) {
			const data = skeleton("figure", creature(name, { legs: name === "robot" ? "#3a3340" : undefined }), {
				cheer: kit.cheer,
				adore: kit.adore,
				faint: kit.faint,
				change: kit.change,
			});
			for (const motion of Object.keys(data.motions))
				cells.push(
					cell(`${name} ${motion}`, draw(data, motion, data.motions[motion as "cheer"].length * 0.3)),
				);
		}
		const door = skeleton("door", prop(icon("door", 260)), { shake: kit.shake, topple: kit.topple });
		for (const motion of ["shake", "topple"]) cells.push(cell(motion, draw(door, motion, 0.5)));
	}
	return `<style>body{margin:0;background:#ffe6cc;font:11px sans-serif}.cell{display:inline-block;text-align:center;vertical-align:bottom}.cell svg{display:block;margin:auto}.cell .cell{margin:0}</style>${cells.join("")}`;
}
