/*
 * Shows a house of twelve rooms on two pages, where sixteen parcels have to reach the flat mates
 * who wait for them. Flat mates are numbered from 1 to 12, and the helpers floorOf, widthOf,
 * leftOf and placeOf turn such a number into a place, on which the walls, the people, their signs
 * and the areas that catch a parcel all depend. On each page a floor is drawn, then its people,
 * then the floor below, which hides their legs. The heap of parcels and the courier are above the
 * roof, outside the pages.
 */
import { Label, type Picture } from "../../engine";
import { FLATMATES, Level4249, NOT_MINE } from "../../game/subLevelCode4/Level4249";
import {
	adore,
	BEHIND,
	breathe,
	cheer,
	cry,
	dance,
	doll,
	fret,
	greet,
	type HeadName,
	inStance,
	type Look,
	type Motions,
	phone,
	pictureOf,
	posing,
	run,
	shiver,
	shock,
	sleep,
	talk,
	wave,
	work,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { billedCap } from "../kit/headgear";
import { type IconName, icon } from "../kit/icons";
import { bareWall } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	faint,
	hang,
	light,
	line,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { cloud, door, fridge, sofa } from "../kit/things";
import { massageChair } from "../kit/things/massageChair";
import { doneBadge } from "../kit/ui";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { animal, person } from "../scene/people";
import { show } from "../scene/steps";
import { area, Thing, thing } from "../scene/thing";
import { towed } from "../scene/towed";

/**
 * The order inside matters: the sizes and the WIDTHS table come before the helpers and pictures
 * that are worked out from them, and the scene is put together last.
 */
export default level(Level4249, () => {
	const OTHERS = [
		"单子上不是我的名字！谁更急用？",
		"不是我买的，问问别人！",
		"送错啦！谁正等着它呢？",
	] as const;
	// The name comes with a grip, which tells where a hand takes hold, because nv11 waves this
	// same picture in idle2. The tray shows it as well.
	const scalpel = picture(
		{ name: "scalpel", held: grip(-0.2, 0.2) },
		92,
		92,
		() => line("M14 78L50 42", "#4a97d8", 15) + shape("M46 38Q66 10 84 8Q82 32 56 50z", "#cfd8e2"),
	);
	/** Against whom, its label says. */
	const spray = picture(
		{ name: "spray against wolves", held: grip() },
		92,
		110,
		() =>
			line("M10 12L26 18M6 24H26M10 36L26 30", "#9fe3ff", 5) +
			box(32, 8, 28, 24, "#3a3f4a", 6) +
			box(26, 14, 12, 10, "#3a3f4a", 3) +
			shape("M22 44Q24 30 46 30Q68 30 70 44V102Q46 112 22 102z", "#7a5bd0") +
			box(22, 50, 48, 46, "#fffaf0") +
			hang(icon("wolf", 42), 46, 73) +
			line("M26 92L66 54", "#e0262e", 7),
	);
	// Has a grip of its own, since nv1 holds it in idle2 and idle4. Keep the grip on the handle if
	// the drawing changes.
	const massager = picture(
		{ name: "massager", held: grip(0.06, 0.2) },
		92,
		92,
		() =>
			box(16, 14, 60, 30, "#5b6478", 15) + box(42, 36, 20, 48, "#7d879c", 9) + disc(14, 29, 13, "#ff7a8c"),
	);
	/** Of wood, and steaming. */
	const footBath = picture(
		"foot bath",
		120,
		96,
		() =>
			line("M40 26q-8 -7 0 -13t0 -11M62 24q8 -7 0 -13t0 -11M84 26q-8 -7 0 -13t0 -11", "#ffffff", 5) +
			shape("M4 40H116L106 84Q60 104 14 84z", "#b8773f") +
			line("M34 50L38 90M60 52V94M86 50L82 90", "#94592c", 4) +
			line("M9 62Q60 80 111 62", "#f0c45a", 7) +
			oval(60, 40, 56, 15, "#d99a5c") +
			oval(60, 41, 47, 10, "#6cc4f5") +
			line("M34 41q8 -4 16 0M66 43q8 -4 16 0", "#dff4ff", 4),
	);
	// Has only a name and no grip, though nv7 holds it too, in idle3 and idle4.
	const tablet = picture(
		"tablet",
		92,
		92,
		() => box(6, 14, 80, 64, "#3a3340", 9) + box(14, 21, 64, 50, "#6cc4f5", 4) + disc(60, 38, 8, "#ffe08a"),
	);
	// Small in the tray, but in the room it is scaled by 1.8, from 92 to about 166, so that
	// somebody can run on it.
	const treadmill = picture(
		"treadmill",
		92,
		92,
		() =>
			line("M12 76H80", "#4a4f60", 16) +
			line("M72 70L60 18H40", "#7d879c", 8) +
			box(34, 10, 26, 16, "#14cc70", 5),
	);

	// Only for the tray. What nv5 then wears is the skin dress, a pink frock, so a new colour has
	// to be changed in both.
	const pinkDress = picture(
		"pink dress",
		92,
		92,
		() =>
			line("M36 8V26M56 8V26", "#e0558a", 5) +
			shape("M30 22Q46 32 62 22L60 44L82 82Q46 94 10 82L32 44z", "#ff7fae") +
			line("M32 46H60", "#ffffff", 6),
	);

	// A room shows 229 of the 236 from floor to floor. The other 7 are the beam between them: 5
	// above the room and 2 below.
	const ROOM = { height: 229, down: 236 };
	/** So much of each wall is cut off above. */
	const LOW = 67;
	// Each row of WIDTHS has to add up to this, as 262 + 226 + 248 does. Otherwise the last room
	// would leave a gap or stick out of the house.
	const HOUSE = 736;
	// The height at which the upper floor begins, and from which everything else is measured: the
	// upper floor lies from 100 down to -136, the lower one down to -372. Moving it moves the
	// rooms, the eaves, the foot and the dots together.
	const ROOF = 100;
	/** How wide the rooms are, floor by floor: no two doors are above each other. */
	const WIDTHS = [
		[262, 226, 248],
		[232, 258, 246],
		[250, 236, 250],
		[244, 262, 230],
	] as const;
	/** What stands in the rooms behind those who live there. */
	const FURNITURE: readonly Picture[] = [
		sofa({ width: 150, height: 104, color: "#d8788a" }),
		icon("potted-plant", 120),
		fridge({ width: 84, height: 160 }),
		icon("musical-keyboard", 110),
		icon("mirror", 130),
		icon("bed", 150),
		icon("globe-showing-europe-africa", 84),
		door({ width: 84, height: 176 }),
		icon("couch-and-lamp", 136),
		icon("books", 104),
		icon("microscope", 104),
		icon("chair", 116),
	];
	/** Whoever lives there sits on it. */
	const isSeat = (number: number) => number === 5 || number === 8 || number === 11;
	// The number counts from 0 here, unlike that of the flat mates, because it is also the index
	// into FURNITURE. The caller takes off 1.
	const room = (color: string, number: number, width: number) => {
		// The wallpaper goes by the remainder: stripes for 0, a dark panel below for 1, dots for
		// 2. A room 254 wide gets 10 stripes, the last of which starts at 260, outside the wall,
		// and is cut off later. The dots are six to a row, with every other one 26 lower.
		const paper =
			number % 3 === 0
				? times(Math.ceil(width / 28), (i) => box(8 + i * 28, 0, 10, 222, light(color, 0.4)))
				: number % 3 === 1
					? box(0, 150, width, 72, dark(color, 0.1)) + box(0, 146, width, 7, light(color, 0.5))
					: times(24, (i) =>
							disc(14 + (i % 6) * 36, 20 + Math.floor(i / 6) * 54 + (i % 2) * 26, 5, light(color, 0.5)),
						);
		// The whole room is drawn 296 high, then moved up by 67 and cut to 229, so the strip at
		// LOW becomes its upper edge. Furniture stands on the left at 62. Seats go as far from the
		// right wall instead, and the wide bed 90, because the person is placed a little right of
		// the middle.
		return cutTo(
			0,
			0,
			width,
			ROOM.height,
			at(
				0,
				-LOW,
				box(0, 0, width, ROOM.height + LOW, color) +
					paper +
					box(0, LOW, width, 10, light(color, 0.6)) +
					box(0, 222, width, 74, "#c98752") +
					box(0, 214, width, 10, "#fff3dc") +
					line(`M0 246H${width}M0 272H${width}`, "#b07344", 3) +
					stand(FURNITURE[number], isSeat(number) ? width - (number === 5 ? 90 : 62) : 62, 234),
			),
		);
	};
	/** What is the matter with somebody hangs on the wall in a frame. */
	const frame = picture(
		"small gold frame",
		76,
		76,
		() =>
			box(0, 0, 76, 76, "#b9823a", 8) + box(4, 4, 68, 68, "#f0c868", 6) + box(10, 10, 56, 56, "#fffaf0", 3),
	);

	/** With nothing to sing into. */
	const sings = posing({ lean: 6, head: 8, handL: [124, 150], handR: [28, 158], legR: 9 }, { face: "happy" });
	/** There, below. */
	const aches = posing({ lean: -9, head: -8, handL: BEHIND, handR: [46, 40] }, { face: "straining" });
	/** The fridge is so near. */
	const craves = posing(
		{ lean: 9, head: 5, handL: [116, 118], handR: [20, 60] },
		{ mouth: "grin", looks: "left" },
	);
	/** Not one sheep helps. */
	const wakes = posing({ head: -8, handL: [40, 176], handR: [48, 14] }, { face: "tired" });
	/** With all her weight. */
	const holdsDoor = posing(
		{ lean: 16, head: -6, handL: [104, 130], handR: [26, 128], legL: -6, legR: 16 },
		{ face: "straining" },
	);
	/** She touches nothing more. */
	const scrubbed = posing({ head: 4, handL: [72, 150], handR: [72, 150] }, { face: "plain" });

	/** Far away the other houses are pale. */
	const sky = picture(
		"morning sky over the town",
		900,
		1500,
		() =>
			box(0, 0, 900, 1500, "#a9dcf6") +
			at(
				0,
				400,
				disc(690, 560, 190, "#c3e8f8") +
					disc(690, 560, 120, "#fff2bd") +
					hang(cloud({ width: 300, height: 120 }), 190, 500) +
					hang(cloud({ width: 240, height: 100 }), 720, 250) +
					hang(cloud({ width: 190, height: 80 }), 300, 150) +
					times(10, (i) => {
						// Uneven roofs without chance: i = 1 gives 897 and i = 2 gives 834, and
						// none comes lower than 959.
						const top = 830 + ((i * 67) % 130);
						// Houses are 84 wide and start every 92, which leaves 8 of sky between
						// them. They end at 1100, which is the lower edge of the picture after the
						// shift by 400. The six windows make two rows of three: k = 4 is the
						// middle one of the second row.
						return (
							box(i * 92 - 8, top, 84, 1100 - top, i % 2 ? "#93c4e2" : "#9fcde8") +
							times(6, (k) =>
								box(i * 92 + 6 + (k % 3) * 22, top + 18 + Math.floor(k / 3) * 34, 12, 18, "#c4e4f4"),
							)
						);
					}),
			),
	);
	// The second row of tiles is shifted by 24, half a tile's step, so it covers the gaps of the
	// first. It is 800 wide, so it juts out 32 on either side of the house.
	const eaves = picture(
		"edge of the roof",
		800,
		76,
		() =>
			box(0, 0, 800, 76, "#c9604c") +
			times(2, (row) =>
				times(18, (i) => oval(i * 48 + row * 24, 14 + row * 24, 25, 24, row ? "#dd7a60" : "#e88d6e")),
			) +
			box(0, 58, 800, 18, "#fff3dc"),
	);

	/** Only tall screens show what the house stands on. */
	const foot = picture(
		"foot of the house",
		800,
		260,
		() => box(0, 0, 800, 260, "#a96a50") + box(0, 0, 800, 12, "#fff3dc"),
	);

	// A function, so that each page gets a thing of its own. The foot is 260 high and its middle
	// lies 129 below the last floor, not 130, so they overlap by 1 and no line of sky shows
	// between. It comes last on its page and hides the legs of the lower floor.
	const ground = () => thing("", foot).at(0, ROOF - 2 * ROOM.down - 129);

	/** He has carried them all up to the roof, and now they bury him. */
	const parcels = picture("courier among his parcels", 740, 480, () => {
		// Each parcel is given by its middle and its size. Its shadow is drawn just before it, 8
		// to the right and 0.44 of the size down, so it falls on the parcels listed earlier.
		const heap = (list: readonly (readonly [x: number, y: number, size: number])[]) =>
			list
				.map(
					([x, y, size]) =>
						faint(0.22, oval(x + 8, y + size * 0.44, size * 0.5, 12, "#3a1c20")) +
						hang(icon("package", size), x, y),
				)
				.join("");
		// Dressed like the person courier who appears on the roof later. Change the uniform or cap
		// of one and the other has to follow, or they look like two men.
		const courier = inStance(
			doll("man", {
				clothes: "uniform",
				top: "blue",
				face: "wailing",
				hat: billedCap(),
			}),
			{ handL: [108, 246], handR: [112, 216], head: 8, lean: 5 },
			-1,
			-1,
		);
		// He is drawn first and the parcels over him, so that only part of him looks out of the
		// heap.
		return (
			hang(pictureOf("courier in the heap", courier, 420, 560), 300, 280, 1.4) +
			heap([
				[104, 366, 230],
				[640, 356, 250],
				[500, 380, 170],
				[232, 400, 140],
			])
		);
	});

	/** All have got theirs: what is left of the heap. It reaches down to the lowest floor, so that the last view shows all who look up. */
	const emptied = picture("emptied parcels", 736, 190 + 2 * ROOM.down, () => {
		// Takes the left edge, the width and the height of the box itself. The open flaps reach 26
		// further to the left and 24 to the right, so leave that much room at the edges.
		const carton = (x: number, width: number, height: number) => {
			// All cartons stand on the same line at 190, whatever their height. The tallest, 130,
			// starts at 60 and its flaps reach up to 26; from a height of 157 on they would leave
			// the picture.
			const top = 190 - height;
			// The two flaps are one shape, drawn before the box. The dark band along the top then
			// reads as the opening.
			return (
				shape(
					`M${x} ${top}L${x - 26} ${top - 30}H${x + width * 0.4}L${x + width * 0.5} ${top}zM${x + width * 0.5} ${top}L${x + width * 0.62} ${top - 34}H${x + width + 24}L${x + width} ${top}z`,
					"#ecc288",
				) +
				box(x, top, width, height, "#d9a05c") +
				box(x, top, width, 12, "#a87238") +
				box(x + width / 2 - 12, top + 12, 24, height, "#e9bd80")
			);
		};
		// In each pair the second carton stands before the first. Flaps and all, the left pair
		// ends at 232 and the right one begins at 496, which leaves the middle free for the
		// courier.
		return carton(112, 96, 76) + carton(30, 110, 130) + carton(522, 90, 70) + carton(596, 110, 118);
	});

	/** Where the middle of a flat mate's room lies: three on each floor, two floors on each page. */
	const floorOf = (number: number) => Math.floor((number - 1) / 3);
	// Number 5 is on floor 1, in the middle, and so is 258 wide. Numbers outside 1 to 12 have no
	// row or no entry in the table.
	const widthOf = (number: number): number => WIDTHS[floorOf(number)][(number - 1) % 3];
	// Starts at the left wall, -368, and adds the rooms before this one. For number 5 that is -368
	// + 232 = -136; the first room of a floor adds nothing.
	const leftOf = (number: number): number =>
		WIDTHS[floorOf(number)].slice(0, (number - 1) % 3).reduce((sum, one) => sum + one, -HOUSE / 2);
	// The remainder puts floors 2 and 3 at the same heights as 0 and 1, because they are on the
	// other page. Number 5 comes out at -7, -231 and number 8 at 0, 5. The y is not the middle of
	// the room but 23 above it.
	const placeOf = (number: number) =>
		[leftOf(number) + widthOf(number) / 2, ROOF - 95 - (floorOf(number) % 2) * ROOM.down] as const;
	/** Whoever wants a parcel takes it anywhere in her room: the legs of those above her are hidden there. */
	const roomOf = (number: number) => [`nv${number}`, `room${number}`];
	/** A thing in somebody's room. */
	const inRoom = (number: number, one: Thing, x: number, y: number) =>
		one.at(placeOf(number)[0] + x, placeOf(number)[1] + y);

	/** Three rooms. The next floor hides the legs of those who live above it. */
	const rooms = (first: number) =>
		thing(
			"",
			picture(
				`rooms from ${first}`,
				HOUSE,
				ROOM.down,
				() =>
					box(0, 0, HOUSE, ROOM.down, "#7d4a36") +
					times(3, (i) => {
						// The first one has to be 1, 4, 7 or 10, since the height of the picture
						// is taken from its floor alone.
						const number = first + i;
						// Two colours in turn, so that one sees the people.
						const color = number % 2 ? "#c3dfe8" : "#ffe9bd";
						// The picture counts from its own left edge and leftOf from the middle of
						// the house, hence the added half. The 4 here and the 8 taken off the
						// width leave a wall of 4 on both sides.
						return at(leftOf(number) + HOUSE / 2 + 4, 5, room(color, number - 1, widthOf(number) - 8));
					}),
			),
		).at(0, ROOF - ROOM.down * ((floorOf(first) % 2) + 0.5));

	/** A flat mate, with a sign and some words that tell what is the matter. */
	function mate(
		number: number,
		matter: string,
		sign: IconName,
		head: HeadName,
		look: Look,
		motions: Motions,
		skins = {},
		before: readonly Thing[] = [],
	) {
		// For the upper floor y is 5, so the area at y - 23 has its middle at -18, the same as the
		// drawn room. The person stands at y - 218, which is -213 and well below the floor at
		// -136: the legs stay hidden only if another floor or the foot is drawn afterwards.
		const [x, y] = placeOf(number);
		// The frame, the sign and the badge share this spot, so that the badge covers the sign
		// when it is shown. The frame, 76 wide at 0.64, begins about 8 from the left edge of the
		// room.
		const onWall = leftOf(number) + 32;
		// From back to front: the area and the wall first, then the person, then whatever should
		// hide part of her, such as the foot bath, and the words on top so that they can be read.
		// The motion gasps is added last and so is the same for all, whatever motions come in. The
		// result is a list, which is why the pages have to be flattened.
		return [
			area(`room${number}`, x, y - 23, widthOf(number) - 8, ROOM.height),
			thing("", frame)
				.at(onWall, y + 82)
				.scaled(0.64),
			thing(`sign${number}`, icon(sign, 38)).at(onWall, y + 82),
			thing(`done${number}`, doneBadge(52))
				.at(onWall, y + 82)
				.hidden(),
			person(`nv${number}`, head, look, { ...motions, gasps: shock({ thing: null }) }, skins)
				.at(x + 16, y - 218)
				.scaled(0.73),
			...before,
			new Thing(`matter${number}`)
				.size(174, 40)
				.at(x, y - 118)
				.tinted(0xffffff)
				.with(Label, { text: matter, size: 32, outline: { color: 0x7a4a21, width: 4 } }),
		];
	}

	// The chair and the treadmill are listed before the people who use them, to stay behind them,
	// and are shown by the steps of items 1 and 9. Several parcels may go to one room: three to
	// nv1, two each to nv5 and nv7, one to each of the others, sixteen in all. Their motions allow
	// for either coming first: nv7 has the camera in idle2, the tablet in idle3 and both in idle4.
	// Only one item of such a set carries the hint and the words.
	return {
		row: {
			configId: 4249,
			levelName: "十二位室友",
			title: "快递到了！谁的给谁",
			time: 240,
			tipType: "E",
		},
		card: { at: [0, 350], width: 640 },
		...barScene(Level4249, {
			place: bareWall({ wall: "#a9dcf6", freeCorners: true }),
			things: [
				thing("", sky).at(0, 680),
				towed("说好今天到", -40, 700),
				thing("parcels", parcels).at(0, 306),
				// He speaks, not his parcels.
				area("heap", -88, 330, 250, 300).inSight(),
				person(
					"courier",
					"man",
					{ clothes: "uniform", top: "blue", hat: billedCap(), shadow: false },
					{ idle: wave() },
				)
					.at(0, -190)
					.scaled(1.3)
					.hidden(),
				thing("emptied", emptied)
					.at(0, ROOF + 225 - emptied.height / 2)
					.hidden(),
				thing("", eaves).at(0, ROOF + 30),
			],
			dotsAt: ROOF + 34,
			pages: [
				[
					rooms(1),
					inRoom(1, thing("chair", massageChair()), 30, -44).hidden(),
					inRoom(3, thing("track", treadmill), -50, -30).scaled(1.8).hidden(),
					mate(
						1,
						"腰酸腿疼",
						"bone",
						"woman",
						{ top: "mint" },
						{
							idle: aches,
							idle2: shiver({ face: "happy", thing: massager }),
							idle3: breathe({ face: "happy" }),
							idle4: shiver({ face: "happy", thing: massager }),
							idle8: sleep,
						},
						{ yi_zi: { pose: "sits" } },
						[inRoom(1, thing("bath", footBath), 26, -122).scaled(1.1).hidden()],
					),
					mate(
						2,
						"新店开张",
						"convenience-store",
						"woman-blonde-hair",
						{ top: "red" },
						{
							idle: posing({ lean: -4, head: 6, handL: [88, 196], handR: [92, 200] }, { face: "desperate" }),
							idle2: wave({ thing: icon("page-facing-up") }),
						},
					),
					mate(
						3,
						"想瘦十斤",
						"hamburger",
						"woman-curly-hair",
						{ clothes: "sporty", top: "orange", build: "fat" },
						{ idle: craves, idle2: run },
					),
					rooms(4),
					mate(
						4,
						"明天演出",
						"musical-notes",
						"woman-red-hair",
						{ clothes: "gown", top: "purple" },
						{ idle: sings, idle2: talk({ thing: icon("microphone"), face: "happy", side: "left" }) },
					),
					mate(
						5,
						"晚上约会",
						"heart-with-arrow",
						"girl",
						{ top: "grey" },
						{
							idle: posing(
								{ handL: [34, 172], handR: [38, 166], head: 6 },
								{ face: "worried", looks: "left" },
							),
							idle2: breathe(),
							idle3: breathe({ face: "loving" }),
							idle4: dance(),
						},
						{ dress: { clothes: "frock", top: "pink" } },
					),
					mate(
						6,
						"三天没睡",
						"last-quarter-moon-face",
						"woman-white-hair",
						{ top: "sky", pose: "sits" },
						{ idle: wakes, idle2: sleep },
					),
					ground(),
				].flat(),
				[
					rooms(7),
					mate(
						7,
						"旅行博主",
						"luggage",
						"woman-artist",
						{ top: "green" },
						{
							idle: posing(
								{ lean: 7, head: -8, handL: [70, 42], handR: [136, 206], legL: -9 },
								{ face: "winking" },
							),
							idle2: wave({ thing: icon("camera") }),
							idle3: talk({ thing: tablet }),
							// The other one hangs round her neck.
							idle4: cheer({ thing: tablet, look: { wears: icon("camera", 96) } }),
						},
					),
					mate(
						8,
						"门口有狼",
						"wolf",
						"woman-with-headscarf",
						{ top: "purple" },
						{ idle: holdsDoor, idle2: greet({ thing: spray }) },
					),
					inRoom(8, animal("lang", "wolf", { size: 96 }, { idle: cry() }), -70, -91).hidden(),
					mate(
						9,
						"无聊透顶",
						"spider-web",
						"woman-mechanic",
						{ top: "blue", pose: "sits" },
						{ idle: breathe({ face: "tired" }), idle2: work({ thing: icon("video-game"), face: "happy" }) },
					),
					rooms(10),
					mate(
						10,
						"超级粉丝",
						"glowing-star",
						"woman-student",
						{ top: "gold" },
						{ idle: adore, idle2: cheer({ thing: icon("teddy-bear") }) },
					),
					mate(
						11,
						"外科医生",
						"stethoscope",
						"woman-scientist",
						{ clothes: "robe", top: "white" },
						{ idle: scrubbed, idle2: wave({ thing: scalpel }) },
					),
					mate(
						12,
						"没法打电话",
						"telephone",
						"old-woman",
						{ top: "mint", pose: "sits" },
						{ idle: fret, idle2: phone },
					),
					inRoom(
						11,
						person("nan", "man", { clothes: "towel", hat: icon("red-apple", 130) }, { idle: shiver }),
						-62,
						-222,
					)
						.scaled(0.6)
						.hidden(),
					ground(),
				].flat(),
			],
			items: {
				1: {
					onto: roomOf(1),
					look: massageChair(),
					steps: [show("chair")],
					hint: "按摩椅、按摩仪、泡脚桶，都给“腰酸腿疼”",
					says: "按摩椅、按摩仪、泡脚桶……我明天请假！",
				},
				2: {
					onto: roomOf(11),
					look: scalpel,
					hint: "手术刀给“外科医生”，在隔壁",
					says: "别怕，先切苹果练练！",
				},
				3: {
					onto: roomOf(12),
					look: "mobile-phone",
					hint: "手机给“没法打电话”，在隔壁",
					says: "我没丢，手机丢了！",
				},
				4: { onto: roomOf(1), look: massager },
				5: { onto: roomOf(1), look: footBath },
				6: {
					onto: roomOf(2),
					look: "page-facing-up",
					hint: "宣传单给“新店开张”",
					says: "开业大吉！咦，日期怎么印成了去年？",
				},
				7: {
					onto: roomOf(7),
					look: "camera",
					hint: "相机和平板都给“旅行博主”，在隔壁",
					says: "相机拍风景，平板修图，最后只剩我的脸。",
				},
				8: { onto: roomOf(7), look: tablet },
				9: {
					onto: roomOf(3),
					look: treadmill,
					steps: [show("track")],
					hint: "跑步机给“想瘦十斤”",
					says: "跑步机！跑完一公里，奖励一个汉堡。",
				},
				10: {
					onto: roomOf(4),
					look: "microphone",
					hint: "麦克风给“明天演出”",
					says: "话筒到了，耳塞也到了！",
				},
				11: {
					onto: roomOf(5),
					look: "lipstick",
					hint: "化妆品和粉衣服都给“晚上约会”",
					says: "他说……改视频了！",
				},
				12: { onto: roomOf(5), look: pinkDress },
				13: {
					onto: roomOf(6),
					look: "pill",
					hint: "精神药物给“三天没睡”",
					says: "听医生的！羊下班了。",
				},
				14: {
					onto: roomOf(8),
					look: spray,
					hint: "防狼喷雾给“门口有狼”，在隔壁",
					says: "看喷雾！……狼先生，别哭，是柠檬味的。",
				},
				15: {
					onto: roomOf(9),
					look: "video-game",
					hint: "游戏机给“无聊透顶”，在隔壁",
					says: "最后一局！真的！",
				},
				16: {
					onto: roomOf(10),
					look: "teddy-bear",
					hint: "周边给“超级粉丝”，在隔壁",
					says: "限量版！才八百万只！",
				},
			},
			voices: {
				heap: "man",
				courier: "man",
				nv1: "woman",
				nv2: "woman",
				nv3: "woman",
				nv4: "singer",
				nv5: "girl",
				nv6: "oldWoman",
				nv7: "woman",
				nv8: "girl",
				nv9: "girl",
				nv10: "girl",
				nv11: "woman",
				nv12: "oldWoman",
			},
			lines: {
				1: ["heap", "十六件快递！隔壁还有六位，划过去看看！"],
				14: ["heap", "等等，最底下还有一件……"],
				15: ["courier", "是我！谁签收一下？"],
				16: ["nv1", "舒服！……还有呢？"],
				17: ["nv5", "还差一样！"],
				18: ["nv7", "还差一样！"],
				...Object.fromEntries(
					FLATMATES.map((who, i) => [NOT_MINE + i, [who, OTHERS[i % OTHERS.length]] as const]),
				),
				19: ["nv9", "这是博主记行程的，我要能打怪的！"],
			},
		}),
	};
});
