/*
 * Describes a night scene with ten clay soldiers in two rows, a child watching from a balcony, and
 * the things that each soldier lacks. A soldier's number, 1 to 10, holds it together: `SOLDIERS`
 * and `CLAYS` are read at number minus one, `PLACES` and `MARKED` by the number itself, and items,
 * voices and lines call him `js` plus the number. The loop in `things` joins these tables into
 * persons. Whoever reorders one table must reorder the others, or a soldier gets his neighbour's
 * clay, place or complaint.
 */
import type { Picture } from "../../engine";
import { Level4238, OTHERS } from "../../game/subLevelCode4/Level4238";
import { combined } from "../kit/combined";
import {
	adore,
	beHit,
	dance,
	eat,
	type HeadName,
	hop,
	keeping,
	type Look,
	laugh,
	type Motion,
	nod,
	phone,
	posing,
	shiver,
	shock,
	still,
	sulk,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { balcony, balconySlab, goldChain, powderPuff, spade } from "../kit/things";
import { toned } from "../kit/toned";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { shod, wearing } from "../scene/landing";
import { person } from "../scene/people";
import { area, type Thing, thing } from "../scene/thing";

/**
 * The order of the constants counts. `SOLDIERS` reads `painted`, `cobweb`, `BARE` and the waiting
 * motions while it is being built, and `earth` reads `bun` and `armour`; any of these moved below
 * its reader would throw a ReferenceError. `given` and the functions in `MARKED` run later, from
 * the loop in `things`, so they are free of this.
 */
export default level(Level4238, () => {
	/** A soldier's hair, as all of them wear it. */
	const bun = picture("bun", 90, 70, () => disc(45, 30, 28, "#6a482e") + box(26, 46, 38, 12, "#b4533c", 4));
	// One picture serves for both feet. The tray turns it with `otherWay` for the second shoe, so
	// that the two look like a pair, while the shoes on the soldiers' feet are made from it in
	// `oneShoe`.
	const SHOE = toned(icon("running-shoe"), "#f0202c", 0.7);
	/** Where it hurts. */
	const hurts = (name: string, size: number) => thing(name, icon("collision", size));
	/** On one foot, once he has got it. */
	const oneShoe = (name: string, foot: "left" | "right", owner: Thing) => {
		// The shoe is on him from the start but hidden, so that it need only be shown once he is
		// given one. The other foot gets an area of one unit without a name: `shod` is handed
		// something for both feet, and this puts nothing visible there.
		const [shoe, bare] = [thing(name, SHOE).at(14, 26).scaled(0.8).hidden(), area("", 0, 0, 1, 1)];
		// The place in the argument list decides the foot: first left, then right. `js1` asks for
		// "left" and gets (shoe, bare), `js2` asks for "right" and gets (bare, shoe), so the two
		// together wear one pair.
		return foot === "left" ? shod(owner, shoe, bare) : shod(owner, bare, shoe);
	};
	/** Small plates of fired clay, tied to each other in rows. */
	const armour = picture(
		"armour of plates",
		190,
		190,
		() =>
			shape("M44 4Q95 26 146 4L172 40Q182 110 172 176Q95 196 18 176Q8 110 18 40z", "#7d6f66") +
			times(5, (row) =>
				times(5, (i) => {
					// The upper left corner of a plate: row 2, i 3 gives x = 22 + 90 = 112 and y =
					// 30 + 58 = 88. A plate is 28 wide, which leaves a gap of 2 in the step of 30.
					// Its sides are 22 high and its curved edge hangs 7 lower, 29 in all, so it
					// just touches the row below. The last column ends at 170 and the last row at
					// 175, inside the coat.
					const [x, y] = [22 + i * 30, 30 + row * 29];
					// Rows 1 and 3 are the lighter ones, rows 0, 2 and 4 the darker. Plate, bright
					// rim and red stud are painted in this order; the plate would cover the other
					// two if it came last.
					return (
						shape(`M${x} ${y}h28v22q-14 14 -28 0z`, row % 2 ? "#d3c4b4" : "#bfae9e") +
						line(`M${x + 3} ${y + 2}h22`, "#f0e6da", 4) +
						disc(x + 14, y + 13, 3, "#b5402f")
					);
				}),
			) +
			line("M44 4Q95 26 146 4", "#d9b795", 8),
	);
	/** What is on a face, below the bun: both are worn as one hat. */
	const underBun = (name: string, onFace: () => string): Picture => ({
		...picture(name, 220, 420, () => at(65, 175, markup(bun)) + onFace()),
		air: 175,
	});
	// Drawn around x = 110, the middle of the 220 wide frame, where the bun sits too (65 + 45).
	// Cheeks lie 44 to either side and the brows mirror each other, 58 against 162 and 98 against
	// 122. As the paint belongs to the hat and not to the skin, the remover takes it off by giving
	// him the plain `bun` as his hat, see `xiezhuang` in `given`.
	const painted = underBun(
		"bun above a painted face",
		() =>
			disc(66, 346, 21, "#ff3f73") +
			disc(154, 346, 21, "#ff3f73") +
			line("M58 288Q80 270 98 286M122 286Q140 270 162 288", "#3a6fe0", 11) +
			shape("M110 244L119 258L110 272L101 258z", "#e0202c"),
	);

	/** It sticks in his bun, so that his hands are free. */
	const sheltered = picture(
		"bun below a mushroom",
		300,
		430,
		() =>
			line("M150 130V200", "#e3a95c", 44) +
			shape("M6 124Q10 10 150 6Q290 10 294 124Q150 160 6 124z", "#e0463f") +
			disc(84, 66, 20, "#ffffff") +
			disc(160, 44, 24, "#ffffff") +
			disc(232, 84, 18, "#ffffff") +
			at(105, 180, markup(bun)),
	);
	// Ten rays at steps of 36 degrees make the full turn, white and pale yellow by turns. They are
	// 128 long, so they stay within the frame of 260 around its middle at 130. The disc hides
	// their inner ends, and the phone, 120 wide at 70, comes last and sits in the centre.
	const flashing = picture("telephone that flashes", 260, 260, () =>
		[
			times(10, (i) => at(130, 130, shape("M-16 0L0 -128L16 0z", i % 2 ? "#fff3a8" : "#ffffff"), 1, i * 36)),
			disc(130, 130, 84, "#ffffff"),
			at(70, 70, markup(icon("mobile-phone", 120))),
		].join(""),
	);
	/** Spun from his shoulder to his hip, in two thousand years. */
	const cobweb = picture("cobweb across the chest", 190, 210, () => {
		// Where the threads end, in order from the shoulder round to the hip. `ring` goes from one
		// to the next in this order, so a shuffled list would make its arcs cross.
		const ends = [
			[18, 44],
			[34, 104],
			[62, 158],
			[106, 192],
			[150, 196],
		] as const;
		// One thread running across the spokes, as path data. `share` says how far out it lies: 0
		// would be the corner at (164, 12) where the spokes meet, 1 their outer ends.
		const ring = (share: number) =>
			ends
				.map(([x, y], i) => {
					// The point on the spoke at that share. For the end (18, 44) and a share of
					// 0.3 this is x = 164 - 146 * 0.3 = 120.2 and y = 12 + 32 * 0.3 = 21.6.
					const [px, py] = [164 + (x - 164) * share, 12 + (y - 12) * share];
					// A second point on the same spoke, 14 percent nearer to the corner. It
					// becomes the control point of the arc, so that the thread sags inwards
					// between two spokes and isn't a straight line.
					const [qx, qy] = [164 + (x - 164) * share * 0.86, 12 + (y - 12) * share * 0.86];
					// The first end has index 0 and opens the path with a move; the others each
					// add a curve from the point before. For (34, 104) and a share of 0.3 the
					// control point is about (136.5, 23.7) and the arc ends at (125, 39.6).
					return i ? `Q${qx + 6} ${qy - 12} ${px} ${py}` : `M${px} ${py}`;
				})
				.join("");
		// First the five spokes from their common corner, then four rings. Each ring starts with a
		// move of its own, so the joined strings stay separate threads within one line. The
		// largest share is 0.94, which lets the spokes stick out a little beyond the outermost
		// ring.
		return (
			line(ends.map(([x, y]) => `M164 12L${x} ${y}`).join(""), "#ffffff", 4) +
			line([0.3, 0.52, 0.74, 0.94].map(ring).join(""), "#ffffff", 3.5)
		);
	});
	/** She has seen one in the upper row. */
	const pointsUp = posing({ handL: [166, 232], lean: 4, head: 6 }, { face: "shocked", watches: "up left" });

	// Waiting motion of `js5`, set for the mirror that his entry in `SOLDIERS` puts into his hand.
	// Give him something else to hold and this pose has to change as well.
	const looksAtHimself = posing(
		{ handL: [36, 120], handR: [62, 132], lean: 6, head: 2 },
		{ mouth: "grin", watches: "right" },
	);
	// For `js9`. He looks to the left because his empty bowl is held on that side, by `holdsIn` in
	// his entry.
	const starves = posing({ handL: [58, 92], handR: [40, 70], head: 5 }, { face: "wailing", watches: "left" });

	/** His arms have stayed where they were two thousand years ago: no joint moves any more. */
	const STUCK: Motion = {
		...posing({ handL: [138, 150], handR: [84, 292], head: 3 }, { face: "straining", watches: "right" }),
		carries: true,
	};
	/** Leans on what stands beside him, and spares the other leg. */
	const LEANS = posing(
		{ handL: [88, 84], handR: [64, 70], lean: 6, legR: 24 },
		{ face: "happy", carries: true },
	);
	/** As tall as a crutch, with its blade on the ground. */
	const crutch = picture("spade on the ground", 60, 210, () =>
		[
			box(24, 16, 12, 130, "#b97d3c", 5),
			box(8, 4, 44, 16, "#8b5a34", 7),
			shape("M8 138H52V170Q46 198 30 208Q14 198 8 170z", "#aab4c2"),
			line("M30 146V188", "#dfe6ee", 7),
		].join(""),
	);
	/** What a joint looks and sounds like that has rusted. */
	const creak = picture(
		"creaking joint",
		90,
		70,
		() =>
			disc(24, 44, 17, "#a8542c") +
			disc(18, 38, 5, "#d9824a") +
			disc(30, 50, 4, "#d9824a") +
			line("M50 16L60 28L68 14L78 28M56 54L66 64L74 50L84 60", "#fff3c8", 5),
	);

	/** The one with the bad leg stands on the other; the one with the bad back has a hand on it. */
	const LIMPS = posing(
		{ handL: [128, 150], handR: [60, 90], lean: 0, head: 2, legR: 36 },
		{ face: "desperate", watches: "down right" },
	);
	// The pose of `js7`. The mark `teng7` that shows his pain is placed by numbers of its own in
	// `MARKED`, so after a change to this stoop check that hand and mark still belong to the same
	// spot.
	const STOOPS = posing(
		{ handL: [34, 40], handR: [84, 100], lean: 4, head: -4, crouch: 10 },
		{ face: "straining" },
	);
	/** Below a short coat one sees the legs. */
	const BARE: Look = { clothes: "tunic", shoes: "none", bottom: "#a98c68" };

	/** Who stands there, and what tells what he lacks. */
	const SOLDIERS: readonly (readonly [head: HeadName, look: Look, waits: Motion])[] = [
		["man-beard", BARE, shiver()],
		["man", BARE, hop()],
		["man-curly-hair", { holds: icon("rose", 110), holdsIn: "left" }, adore()],
		["man-bald", { hat: painted }, sulk()],
		["boy", { holds: icon("mirror", 104) }, looksAtHimself],
		["man-white-hair", { ...BARE, holdsIn: "left" }, LIMPS],
		["old-man", {}, STOOPS],
		["man-blonde-hair", { wears: cobweb }, STUCK],
		["person", { holds: icon("bowl-with-spoon", 104), holdsIn: "left" }, starves],
		["person-beard", {}, shiver()],
	];
	// What the soldiers have in common. It is spread first, so a soldier's own look replaces
	// single parts: `BARE` turns the robe into a tunic, the painted face takes the place of the
	// bun, and the cobweb that of the armour. `as const` keeps words like "robe" as literal types,
	// without which they would widen to plain strings.
	const earth = {
		clothes: "robe",
		top: "#dfba8e",
		trim: "#8d6b4c",
		skin: "tan",
		hair: "#7d5a3c",
		hat: bun,
		wears: armour,
	} as const;
	// Both drops hang on the line x = 45, the upper one 34 wide from 28, the lower one 42 wide
	// from 24. A streak ends just inside the top of each, and as the streaks are painted first,
	// the drops cover their ends. The finished thing is named `di_shui` and takes the mushroom as
	// well as `js10` does.
	const drips = picture(
		"dripping water",
		90,
		230,
		() =>
			faint(0.5, line("M45 0V60M45 96V130", "#9fd4f0", 4)) +
			at(28, 56, markup(icon("droplet", 34))) +
			at(24, 124, markup(icon("droplet", 42))),
	);
	// The cone widens from 50 at the lamp to 190 below while its colour fades from 0.75 to
	// nothing, so it has no hard lower edge. The lamp is painted after it and covers its top, 62
	// wide over 50. `reach` and `strength` stand behind the spread, because they are meant to
	// replace those of `LAMPLIGHT`.
	const spotlight = shining(
		picture(
			"spotlight",
			190,
			190,
			() =>
				fading(
					[
						[0, "#fff3a8", 0.75],
						[1, "#fff3a8", 0],
					],
					(light) => shape("M70 0H120L190 190H0z", light),
				) + box(64, 0, 62, 20, "#4b4f5c", 8),
		),
		{ ...LAMPLIGHT, reach: 1500, strength: 0.3 },
	);

	/** The back row stands on bare rock, cut out in front of the wall. */
	const ledge = picture(
		"ledge",
		1000,
		280,
		() =>
			shape("M0 8Q260 -6 500 6T1000 4V70H0z", "#c9d3f0") +
			shape("M0 62Q250 74 500 64T1000 66V280H0z", "#98a6d6") +
			line("M0 64Q250 76 500 66T1000 68", "#eef2ff", 6) +
			line("M150 70l-14 60l20 70M420 70l12 50M690 70l-10 80l16 40M880 70l10 50", "#8492c4", 6),
	);
	/** It falls on those who have come forward. */
	const warmth = softLight("lamplight on the soldiers", 1000, 760, "#ffe0a6", 0.7);

	/** Fired in different kilns: each of the others has a clay of his own. */
	const CLAYS = [
		"#e0a070",
		"#a8b48c",
		"#f0d09a",
		"#9fb0c0",
		"#f0805c",
		"#98a88a",
		"#cf8468",
		"#fff0c8",
		"#8fa2b6",
		"#d9a878",
	] as const;

	/** With its mirror nobody takes the puff for a ball. */
	const compact = picture(
		"compact with its puff",
		116,
		116,
		() =>
			disc(40, 38, 37, "#b8587f") +
			disc(40, 38, 29, "#dff3fb") +
			line("M26 42L44 22", "#ffffff", 7) +
			shape("M14 78Q14 58 62 58T110 78V88Q104 112 62 112T14 88z", "#b8587f") +
			shape("M20 78Q20 64 62 64T104 78T62 94T20 78z", "#ffe0d0") +
			hang(powderPuff(), 74, 62, 0.56),
	);

	/** One pad has been used already: it takes off everything. */
	const remover = combined(icon("lotion-bottle", 108), [
		picture(
			"pad with paint on it",
			60,
			60,
			() =>
				disc(30, 32, 27, "#cfd9e4") +
				disc(30, 29, 27, "#ffffff") +
				line("M16 24Q30 16 44 26M18 37Q32 31 42 39", "#f0486f", 8),
		),
		28,
		-28,
	]);

	/** What they put on. */
	const given = (): Readonly<Record<string, Look>> => ({
		xianglian: { wears: goldChain() },
		xiezhuang: { skin: "fair", hat: bun },
		fendi: { top: "rosy", trim: "red", pattern: "flowers" },
		shiyou: { top: "gold", wears: undefined },
		yeguo: { holds: combined(icon("bowl-with-spoon", 130), [icon("blueberries", 84), 0, 34]) },
		mogu: { hat: sheltered },
	});

	/** Somebody has been left behind where visitors stand. */
	const CHILD: Look = { clothes: "frock", top: "yellow", build: "small", holds: icon("lollipop", 90) };

	/** One row on the ledge and one before it, from left to right. */
	const PLACES: Readonly<Record<number, readonly [x: number, y: number, size: number]>> = {
		1: [-300, 84, 0.74],
		8: [-150, 84, 0.74],
		3: [0, 84, 0.74],
		4: [150, 84, 0.74],
		10: [304, 84, 0.74],
		2: [-308, -268, 0.8],
		6: [-152, -268, 0.8],
		5: [2, -268, 0.84],
		7: [160, -268, 0.8],
		9: [314, -268, 0.8],
	};
	/** What they have on them besides. */
	const MARKED: Readonly<Record<number, (soldier: Thing) => Thing>> = {
		// `xie1` has its own name, apart from `xie2`, so that the two hidden shoes can be shown
		// one at a time, whoever is served first.
		1: (soldier) => oneShoe("xie1", "left", soldier),
		2: (soldier) => oneShoe("xie2", "right", soldier),
		// The mark goes on the leg, at 60, well below the 128 of the one on `js7`. It hangs on the
		// soldier and not in the scene, so its place is counted from him.
		6: (soldier) => wearing(soldier, hurts("teng6", 90).at(44, 60)),
		// Two joints creak, and both need names. In the picture the jags stand to the right of the
		// joint; the one at -98 is mirrored, so that on either side they point away from his body.
		8: (soldier) =>
			wearing(soldier, thing("ka8", creak).at(110, 264), thing("ka8b", creak).at(-98, 192).scaled(-1, 1)),
		7: (soldier) => wearing(soldier, hurts("teng7", 96).at(64, 128)),
	};
	// The back row stands at 84 and the front row at -268, so the sign of y tells them apart. A
	// row moved across zero would change its tint too. The number has to be a key of `PLACES`: for
	// 11 the lookup gives undefined and reading its y throws.
	const isInFront = (number: number) => PLACES[number][1] < 0;

	// An item key with ">" is one thing given to one person. Either shoe may go to either barefoot
	// soldier, which takes four entries, and the picture is named just once per shoe. The phone
	// gets an entry for each name in `OTHERS`, and `SOLDIERS` yields ten taps, from "asks js1" for
	// index 0 to "asks js10" for index 9. As `speaker` is empty here, what is said comes in pairs
	// that name who says it.
	return {
		row: {
			configId: 4238,
			levelName: "兵马俑的夜班",
			title: "天亮就要开馆了！\n十个兵马俑缺的，都给他们",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -95], width: 690 },
		...itemScene(Level4238, {
			place: cave({ only: [], wall: "#8fa6de", floor: "#a9b2dc" }),
			// The list runs from the back of the scene to the front. The girl stands between the
			// slab and the parapet of the balcony, so that it covers her legs. The soldiers come
			// as back row, then front row, with the larger one in the middle, `js5`, last. Guard
			// and visitor follow them and start hidden. Sorting this list by name or number would
			// put people in front of what should cover them.
			things: (acts) => [
				thing("", ledge).at(0, -70).scaled(1, 1.25),
				thing("", spotlight).at(-212, 486),
				thing("", warmth).at(0, -60),
				thing("", balconySlab({ width: 210, height: 50, color: "#c3a88c" })).at(20, 278),
				person("nv", "girl", CHILD, {
					idle: posing(
						{ handL: [62, 150], handR: [96, 176], lean: 3, head: 4 },
						{ face: "happy", watches: "down" },
					),
					shibai: shock(),
				})
					.at(20, 304)
					.scaled(0.64),
				thing("", balcony({ width: 196, height: 70, color: "#c98d5a" })).at(20, 334),
				...[1, 3, 4, 10, 8, 2, 6, 9, 7, 5].map((number) => {
					// Numbers count from 1, the table from 0: number 10 reads entry 9, the one who
					// shivers under the dripping water.
					const [head, look, waits] = SOLDIERS[number - 1];
					// This table is keyed by the number itself, so nothing is subtracted. Sizes go
					// from 0.74 in the back row to 0.8 in front, and 0.84 for number 5, which
					// makes the rows look one behind the other.
					const [x, y, size] = PLACES[number];
					// Later parts win: the common look, then his own clay, then what his entry
					// says. So `js8` keeps his clay but has the cobweb where others have armour.
					// Likewise the motions from `acts` come first, and `idle`, the flash and
					// `stands` written here take precedence. `given()` is called anew for each
					// soldier, so they don't share one object of looks.
					const soldier = person(
						`js${number}`,
						head,
						{ ...earth, top: CLAYS[number - 1], ...look },
						{
							...acts(`js${number}`),
							idle: waits,
							idle4238_12: shock({ thing: flashing }),
							// The mirror would lie on his neighbour's face.
							stands: still(number === 5 ? { thing: null } : {}),
						},
						given(),
					)
						.at(x, y)
						.scaled(size)
						.tinted(isInFront(number) ? 0xffffff : 0xc8cfec);
					// Numbers 1, 2, 6, 7 and 8 have an entry in `MARKED`; for the other five the
					// call is skipped, gives undefined, and the plain soldier is returned. Place,
					// size and tint are set before, so the marks are added to a finished figure.
					return MARKED[number]?.(soldier) ?? soldier;
				}),
				thing("di_shui", drips).at(318, 486),
				// He behind her is seen over her cap.
				person("bao_an", "woman-police-officer", { clothes: "uniform", top: "navy" }, { idle: shock() })
					.at(-254, -452)
					.scaled(1)
					.hidden(),
				person("you_ke", "girl", CHILD, { idle: pointsUp }).at(-185, -520).scaled(1.4).hidden(),
			],
			tray: { columns: 6 },
			speaker: "",
			items: {
				"zuoxie>js1": {
					look: SHOE,
					plays: dance(),
					hint: "一只红鞋给后排最左边的光脚兵马俑",
					says: [["js1", "软底鞋！就一只？单脚站，也值了！"]],
				},
				"youxie>js1": { look: otherWay(SHOE), plays: dance() },
				"youxie>js2": { plays: dance() },
				"zuoxie>js2": {
					plays: dance(),
					hint: "一只红鞋给前排最左边的光脚兵马俑",
					says: [["js2", "这只归我！我和他，凑成一双！"]],
				},
				xianglian: {
					look: goldChain(),
					onto: "js3",
					plays: nod(),
					hint: "项链给拿玫瑰的兵马俑，要约会",
					says: [["js3", "戴项链约会！对面坑里的，等我！"]],
				},
				xiezhuang: {
					look: remover,
					onto: "js4",
					plays: adore(),
					hint: "卸妆水给画花脸的兵马俑，擦把脸",
					says: [["js4", "卸妆！……坏了，脸也卸小了。"]],
				},
				fendi: {
					look: compact,
					onto: "js5",
					plays: laugh(),
					hint: "前排中间的小兵要自拍，先扑粉",
					says: [["js5", "扑好粉了！彩色的我，得留个影！"]],
				},
				shouji: {
					look: "mobile-phone",
					onto: "js5",
					// Above his neighbour's head.
					plays: keeping(phone({ thing: icon("mobile-phone", 84) }), { handR: [80, 284] }),
					hint: "先给照镜子的小兵粉扑，再给他手机",
					says: [["js5", "自拍！发给秦始皇，他一定点赞。"]],
				},
				...Object.fromEntries(OTHERS.map((one) => [`shouji>${one}`, {}])),
				...Object.fromEntries(SOLDIERS.map((_, i) => [`asks js${i + 1}`, { by: "tap", onto: `js${i + 1}` }])),
				chanzi: {
					look: spade(),
					onto: "js6",
					plays: LEANS,
					lands: { at: [-92, 104], size: 208, on: "js6", part: "body", look: crutch },
					hint: "铲子给腿疼的兵马俑，撑一撑",
					says: [["js6", "拿铲子当拐杖！考古队落下的。"]],
				},
				shitou: {
					look: "rock",
					onto: "js7",
					plays: beHit({ face: "content" }),
					hint: "石头给背疼的兵马俑，敲一敲",
					says: [["js7", "石头敲背，舒服！轻点，我是陶的！"]],
				},
				shiyou: {
					look: "oil-drum",
					onto: "js8",
					plays: dance(),
					hint: "油桶给身上结蛛网的兵马俑",
					says: [["js8", "抹点油！……两千年了，终于能蹲下。"]],
				},
				yeguo: {
					look: "blueberries",
					onto: "js9",
					plays: eat,
					hint: "野果给端着空碗的兵马俑",
					says: [["js9", "两千年前点的外卖，终于到了。"]],
				},
				mogu: {
					look: "mushroom",
					// Between the drops and his head is right, too.
					onto: ["js10", "di_shui"],
					plays: sulk(),
					hint: "红蘑菇给头顶漏水的兵马俑",
					says: [["js10", "顶朵蘑菇！再淋，我就成泥了。"]],
				},
			},
			voices: {
				js1: "man",
				js2: "man",
				js3: "man",
				js4: "man",
				js5: "boy",
				js6: "oldMan",
				js7: "oldMan",
				js8: "man",
				js9: "man",
				js10: "man",
				bao_an: "woman",
				nv: "girl",
				you_ke: "girl",
			},
			lines: {
				33: ["js5", "先别拍！我妆还没化完！"],
				1: ["nv", "妈妈走丢了……咦？兵马俑动了！"],
				40: ["js5", "嘘！小朋友，帮帮忙！我先补个妆！"],
				21: ["js1", "地上真凉！我脚都冻麻了！"],
				22: ["js2", "我也光着脚！一只也行！"],
				23: ["js3", "我今晚约会，脖子上空空的。"],
				24: ["js4", "这妆，两千年没卸了！"],
				25: ["js5", "自拍之前，得先扑点粉！"],
				26: ["js6", "我腿裂了，站不稳……"],
				27: ["js7", "哎哟，我的背！谁给敲敲？"],
				28: ["js8", "我两千年没动，关节卡住了！"],
				29: ["js9", "碗是空的！两千年没开饭！"],
				30: ["js10", "我头顶漏水！我是泥做的！"],
				32: ["js5", "妆化好啦！谁来给我拍一张？"],
				35: ["js6", "这个换不来一条好腿！"],
				36: ["js7", "这个治不了我的背！"],
				37: ["js6", "抹油？我又没生锈！"],
				38: ["js7", "抹油？我关节好着呢！"],
				39: ["js8", "拿不住！咔……胳膊动不了！"],
				34: ["js5", "不要这个！我还没化妆呢！"],
				41: ["js5", "不要这个！我忙着上镜！"],
				31: ["js8", "他什么都不缺了，问别人吧。"],
				13: ["js5", "没化妆！别拍！……闪光灯亮了！"],
				14: effect("bell", "4238_glint"),
				17: ["bao_an", "谁开的闪光灯？……你们是活的？！"],
				15: ["js8", "开门了！全体——不许动！"],
				16: ["js7", "……阿嚏！"],
				18: ["you_ke", "妈妈！那个人头上怎么长蘑菇？"],
			},
		}),
	};
});
