/*
 * Sets out a meeting where nine boastful suitors stand in line for a woman, a tenth waits behind a
 * door, and each boast is disproved with a thing or a gesture. The pictures come first, among them
 * an arch of flowers computed along a curve. crowding then gives the people their places and sorts
 * them by depth, and the returned data hands the whole to itemScene along with the Level4018
 * class. Suitors are known by their names, paidui1 to paidui9, which return as keys or targets
 * among the items. What they say about themselves is spoken through one shared area named qian.
 */
import { Level4018 } from "../../game/subLevelCode4/Level4018";
import {
	adore,
	breathe,
	type Face,
	FOLDED_ARMS,
	inTwoHands,
	keeping,
	type Motions,
	portrait,
	posing,
	run,
	type Stance,
	shock,
	walk,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { park } from "../kit/places";
import { at, box, disc, hang, light, line, oval, picture, shape, times } from "../kit/shapes";
import { door } from "../kit/things";
import { broadSteps } from "../kit/things/broadSteps";
import { washbowl } from "../kit/things/washbowl";
import { level } from "../level";
import type { Acts } from "../scene/acts";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, type Thing, thing } from "../scene/thing";

/**
 * Each suitor gets his motions from motionsOf. It spreads acts("") first, so its own idle, goes,
 * walks and flies win over motions of the same name. The first suitor goes one step further and
 * replaces the idle once more, to kneel with his bouquet; that line has to stay after the spread.
 */
export default level(Level4018, () => {
	/** What those in line do with their things, and how each of them shows off until then. */
	const motionsOf = (acts: Acts, stance: Stance, face?: Face): Motions => ({
		...acts(""),
		idle: posing(stance, { watches: "down left", face }),
		goes: run,
		walks: walk,
		flies: posing({ handL: [84, 226], handR: [84, 226], legL: -34, legR: 34 }, { face: "shocked" }),
	});

	// The stocking in the player's hand and the one over his face share this colour, which shows
	// that they are the same thing.
	const NYLON = "#dd8296";
	const stocking = picture("stocking", 92, 92, () =>
		shape("M26 6H54L56 50Q58 62 80 70Q90 84 70 86Q34 88 28 62z", NYLON),
	);
	/** Pulled over his whole face, with holes for his eyes, and the foot hangs over his ear. */
	const masked = overHead(
		picture(
			"stocking over a face",
			290,
			250,
			() =>
				shape(
					"M122 30Q150 -14 206 8Q262 30 262 92L284 132Q290 160 264 158Q232 152 226 104Q220 58 168 50z",
					"#d9557e",
				) +
				shape("M262 92L284 132Q290 160 264 158Q246 154 238 134z", "#a83259") +
				// The holes are left out of it.
				`<path fill-rule="evenodd" fill="${NYLON}" d="M145 10Q232 14 236 100L240 196Q145 240 50 196L54 100Q58 14 145 10zM76 122a28 24 0 1 0 56 0a28 24 0 1 0 -56 0zM158 122a28 24 0 1 0 56 0a28 24 0 1 0 -56 0z"/>` +
				line(
					"M76 122a28 24 0 1 0 56 0a28 24 0 1 0 -56 0zM158 122a28 24 0 1 0 56 0a28 24 0 1 0 -56 0z",
					"#a83259",
					6,
				) +
				line(
					"M145 16V92M108 24Q92 52 88 84M182 24Q198 52 202 84M66 168Q84 196 100 204M224 168Q206 196 190 204",
					"#d9557e",
					4,
				) +
				// Nose and mouth are squeezed flat below it.
				oval(145, 154, 22, 13, "#d9557e") +
				line("M112 186Q145 198 178 186", "#a83259", 6),
		),
	);
	// The tired lines lie under the eyes at x 82 and 158, equally far from the middle of the 240
	// wide picture; each reaches 20 to both sides. It is worn like a hat over the face, and only
	// in the look idle4018_7, which also changes his skin and expression.
	const spotty = overHead(
		picture(
			"spots and tired eyes",
			240,
			240,
			() =>
				[82, 158].map((x) => line(`M${x - 20} 138Q${x} 152 ${x + 20} 138`, "#a884b8", 8)).join("") +
				[
					[60, 150],
					[78, 172],
					[104, 78],
					[142, 84],
					[174, 164],
					[158, 182],
					[186, 142],
					[122, 202],
				]
					.map(([x, y]) => disc(x, y, 7, "#f06a5a"))
					.join(""),
		),
	);
	/** Who is that under there? */
	const wonders = posing(
		{ handL: [66, 168], handR: [90, 190], lean: 9, head: 4 },
		{ face: "alarmed", watches: "right" },
	);
	// Drawn 92 by 92 like the stocking and the photo, which is just the cell size of the tray.
	const poster = picture(
		{ name: "poster of a star", tells: true },
		92,
		92,
		() =>
			box(10, 0, 72, 92, "#ff7aa5", 4) +
			box(16, 6, 60, 80, "#ffe39a", 3) +
			hang(portrait("woman-blonde-hair", 54), 46, 52) +
			hang(icon("glowing-star", 26), 30, 20) +
			hang(icon("glowing-star", 26), 64, 20),
	);
	// Six petals stand 1.047 radians apart, about a sixth of a turn. For size 34 they lie 19 from
	// the middle with a radius of about 15.6, so neighbours overlap and leave no gaps; the second
	// one, i = 1, lands at (10, 16). The heart comes last to cover where they meet. All of it is
	// drawn round (0, 0), so the caller has to move it into place.
	const bloom = (size: number, color: string, heart: string) =>
		times(6, (i) =>
			disc(
				Math.round(Math.cos(i * 1.047) * size * 0.56),
				Math.round(Math.sin(i * 1.047) * size * 0.56),
				size * 0.46,
				i % 2 ? color : light(color, 0.16),
			),
		) + disc(0, 0, size * 0.32, heart);
	/** Leaves and blossoms grow so thick on it that nobody sees what holds them. */
	const arch = picture("arch of flowers", 600, 660, () => {
		// Turns a share of the way, from 0 to 18, into a point on the arch: up the left post until
		// 4, over the top until 14, then down the right post. Share 0 gives (56, 620), share 9 the
		// top at (300, 52) and share 18 gives (544, 620).
		const along = (share: number) => {
			// Runs from half a turn at share 4 down to 0 at share 14, so the points go from left
			// to right. On the posts the value has no meaning, and both returns below leave before
			// it is used.
			const turn = Math.PI * (1 - (share - 4) / 10);
			// Each whole share climbs 92, so share 2 lies at y 436.
			if (share < 4) return [56, 620 - share * 92];
			// Counts back from 18 to mirror the left post: share 16 gives y 436 again, at the
			// other side.
			if (share > 14) return [544, 620 - (18 - share) * 92];
			// The sine is subtracted because y grows downwards in a picture. With 244 across and
			// 214 upwards the top is a flattened half circle, not a round one.
			return [300 + 244 * Math.cos(turn), 266 - 214 * Math.sin(turn)];
		};
		// Pairs of petal colour and heart colour. Both belong together, so that the heart stands
		// out from its petals.
		const colors = [
			["#ff8fb4", "#ffe08a"],
			["#fff6ee", "#f5b730"],
			["#e8445e", "#ffb3a8"],
		] as const;
		// Leaves and blossoms share this way of spreading. Whatever draw returns must be centred
		// on (0, 0), as it is only moved here, not measured.
		const grown = (many: number, draw: (i: number) => string) =>
			times(many, (i) => {
				// Dividing by many - 1 puts the first one at share 0 and the last at exactly 18,
				// so both feet of the arch are covered: 37 blossoms stand half a share apart. With
				// a single one it would be 0 / 0, and the point would be NaN.
				const [x, y] = along((i * 18) / (many - 1));
				// Shifts each one off the line by up to 13 sideways and 11 up or down. The
				// remainders look irregular but depend on i alone, so the arch comes out the same
				// each time. For blossom 1, (56, 574) becomes (69, 569).
				return at(Math.round(x + ((i * 53) % 27) - 13), Math.round(y + ((i * 29) % 23) - 11), draw(i));
			});
		// The bare green stem goes first, leaves cover it, and blossoms lie on top of both.
		// Another order would let the stem or the leaves run across the flowers.
		return (
			line("M56 660V286Q56 52 300 52T544 286V660", "#5f9a52", 26) +
			grown(64, (i) => oval(0, 0, 13 + (i % 3) * 5, 24 - (i % 3) * 5, i % 2 ? "#6fae5c" : "#8cc474")) +
			grown(37, (i) => {
				// The remainder is 0, 1 or 2 and so finds a pair; the fallback merely satisfies
				// the type of an indexed read.
				const [color, heart] = colors[i % 3] ?? colors[0];
				// Four sizes against three colours: the same pairing comes back only after twelve
				// blossoms. Blossom 5, for instance, has size 22 and the red petals.
				return bloom([34, 22, 28, 18][i % 4] ?? 24, color, heart);
			})
		);
	});
	/** Its head and paws look out over her arms. */
	const inArms = picture(
		"cat in her arms",
		150,
		190,
		() =>
			oval(75, 140, 50, 48, "#f2a950") +
			line("M120 160Q150 150 140 112", "#f2a950", 14) +
			hang(icon("cat-face", 112), 75, 82),
	);
	/** What the door is in: it fills the arch. */
	const backdrop = picture(
		"wall below the arch",
		540,
		350,
		() =>
			shape("M0 350V240A270 240 0 0 1 540 240V350z", "#ffeedd") +
			line("M34 350V244A236 208 0 0 1 506 244V350", "#f6d3bd", 7),
	);
	// The shut and the open door are both made from this, so their size and colour can't drift
	// apart when twoLooks changes them.
	const GATE = { width: 210, height: 300, color: "#f0a58c" } as const;
	// The old woman is hung first and the baby after her, nearer to the lower right corner, so
	// that the child overlaps her.
	const photo = picture(
		{ name: "family photo", tells: true },
		92,
		92,
		() =>
			box(4, 4, 84, 84, "#fff8e8", 6) +
			hang(portrait("old-woman", 54), 31, 38) +
			hang(portrait("baby", 46), 62, 58),
	);

	// A single picture for both veils: crowding places it twice, at different heights and under
	// two names.
	const haze = picture("haze between the rows", 440, 360, () =>
		glow(220, 180, 220, 180, "#e4f4fb", 0.28, 0.35),
	);
	/** The first three of them press round her; the others wait on the steps, smaller. */
	const PLACES = [
		[186, -392, 1.14],
		[300, -216, 0.92],
		[10, -132, 0.74],
		[-52, 40, 0.5],
		[62, 40, 0.5],
		[156, 40, 0.5],
		[238, 40, 0.5],
		[-34, 150, 0.46],
		[156, 150, 0.46],
	] as const;
	// Takes the people in the order of the line and returns them in the order of drawing, back to
	// front. Nine people come out as 9, 8, haze, 7, 6, 5, 4, nearer haze, 3, 2, 1, so the first in
	// line covers the rest. The cuts at 3 and 7 are where the rows change in PLACES; whoever
	// changes the rows there must change the slices too.
	const crowding = (people: readonly Thing[]): Thing[] => {
		// Places go by index, so this has to happen before the slices are reversed, or the last in
		// line would get the front place.
		const placed = people.map((one, i) => {
			// There are nine places. Somebody beyond them would not fail but land on the first
			// one's spot, in front and at full size.
			const [x, y, size] = PLACES[i] ?? PLACES[0];
			// The calls are chained, and their result is what map collects. A position or scale
			// set on a person beforehand would be pointless, as both are set here.
			return one.at(x, y).scaled(size);
		});
		// The light of the meadow lies between the rows: those behind are paler.
		return [
			...placed.slice(7).reverse(),
			thing("haze", haze).at(98, 270),
			...placed.slice(3, 7).reverse(),
			thing("nearer haze", haze).at(98, 240),
			...placed.slice(0, 3).reverse(),
		];
	};

	return {
		row: {
			configId: 4018,
			levelName: "相亲大会",
			title: "相亲来的，个个说大话！\n把他们一个个戳破",
			time: 180,
			tipType: "E",
		},
		card: { at: [80, 60], width: 590 },
		...itemScene(Level4018, {
			place: park({ only: [] }),
			// Listed from back to front. The steps come after the door and hide its lowest part:
			// the door reaches down to y 160, the steps up to 175. The tenth man isn't given to
			// crowding, since he stands hidden at the door with his own place and a scale of 0.42.
			// The matchmaker, the woman and the cat come last and are therefore in front of the
			// line.
			things: (acts) => [
				banner("实话大会", 0, 680),
				thing("", backdrop).at(50, 330),
				thing("", arch).at(50, 200).scaled(1.08),

				// The last one comes by it, and goes by it.
				twoLooks("door", door(GATE), door({ ...GATE, open: true })).at(50, 310),
				// Each row stands a step higher.
				thing("", broadSteps({ width: 680, height: 330, color: "#cfc4b4" })).at(70, 10),
				crowding([
					person(
						"paidui1",
						"man",
						{ clothes: "shirt", top: "black" },
						{
							...motionsOf(acts, {}),
							// On his knees already, and she doesn't even know who he is.
							idle: keeping(posing({}, { watches: "up left", thing: icon("bouquet", 150) }), {
								seat: "kneels",
								crouch: 50,
								handL: [104, 130],
								handR: [-70, 120],
								lean: 5,
								head: 4,
							}),
						},
						{ siwa: { hat: masked } },
					),
					person(
						"paidui2",
						"man-bald",
						{ clothes: "suit", top: "teal" },
						motionsOf(acts, { handL: [-12, 92], handR: [60, 20], lean: 4, head: -6 }, "sly"),
					),
					person(
						"paidui3",
						"man-beard",
						{ top: "green" },
						motionsOf(acts, { ...FOLDED_ARMS, lean: -5, head: -4 }),
					),
					person(
						"paidui4",
						"man-white-hair",
						{ clothes: "suit", top: "grey" },
						motionsOf(acts, { handL: [20, 148], handR: [16, 66], head: 8 }, "pondering"),
					),
					person(
						"paidui5",
						"man-curly-hair",
						{ clothes: "sporty", top: "orange", holds: icon("mobile-phone", 110) },
						motionsOf(acts, { handL: [68, 42], handR: [66, 130], lean: 5, head: -5 }, "content"),
					),
					person(
						"paidui6",
						"man-blonde-hair",
						{ clothes: "shirt", top: "pink", skin: "light" },
						motionsOf(acts, { handL: [36, 172], handR: [60, 30], lean: -4, head: 8 }, "shy"),
						{
							idle4018_7: { hat: spotty, skin: "fair", face: "sad" },
						},
					),
					person(
						"paidui7",
						"man-red-hair",
						{ clothes: "overalls", top: "red", build: "fat" },
						motionsOf(acts, { handL: [40, 46], handR: [-4, 84], head: -6 }, "content"),
					),
					person(
						"paidui8",
						"man-curly-hair",
						{ clothes: "shirt", top: "purple", hair: "#b5532e" },
						motionsOf(acts, { handL: [66, 218], handR: [66, 40], lean: -5, head: 7 }, "winking"),
						{
							idle4018_9: { head: "man-bald" },
						},
					),
					person(
						"paidui9",
						"boy",
						{ clothes: "overalls", top: "sky", build: "tall", holds: icon("baby-bottle", 110) },
						motionsOf(acts, { handL: [56, 20], handR: [70, 158], lean: -4, head: -7 }),
					),
				]),
				person(
					"xizhuangnan",
					"man-detective",
					{ clothes: "suit", top: "navy" },
					motionsOf(acts, { handL: [50, 214], handR: [60, 16], lean: 3 }),
				)
					.at(50, 170)
					.scaled(0.42)
					.hidden(),
				area("qian", 160, 72, 20, 20),
				// It can also be pulled off upwards.
				area("air", -60, 310, 620, 240),
				person(
					"meipo",
					"old-woman",
					{ clothes: "tunic", top: "red", holds: icon("folding-hand-fan", 120) },
					{
						idle: posing({ handL: [92, 60], handR: [126, 236], lean: -6 }, { face: "happy", looks: "right" }),
						kicks: posing(
							{ handL: [110, 170], handR: [70, 200], lean: 16, head: -6, legL: -6, legR: 84 },
							{ face: "angry", looks: "right" },
						),
					},
				)
					.at(-310, -84)
					.scaled(0.76),
				person(
					"nvzhu",
					"woman",
					{ clothes: "frock", top: "rosy" },
					{ idle: wonders, takes: breathe({ thing: inTwoHands(inArms, 0.3, 0.24), face: "loving" }) },
				)
					.at(-146, -396)
					.scaled(1.24),
				animal("mao", "cat", { size: 170 }, { idle: adore }).at(10, -424).hidden(),
			],
			tray: { columns: 7, cell: 92 },
			speaker: "qian",
			items: {
				"2siwa": {
					look: stocking,
					takesPress: true,
					// He dares her to pull it off: wherever it is pulled, it is off.
					onto: ["nvzhu", "meipo", "air", "paidui1", "paidui2", "paidui3"],
					plays: shock({ thing: null }),
					hint: "蒙脸男人头上的丝袜，拖给粉裙姑娘",
					says: [["nvzhu", "……前男友？！怎么又是你！"]],
				},
				"3shouzhi": {
					look: "ring",
					plays: shock,
					hint: "戒指给光头，他有老婆",
					says: "我的戒指！老婆，你听我解释！",
				},
				"4jiu": { look: "beer-mug", hint: "啤酒给大胡子，别给一箱", says: "就一口……就一杯……来一箱！" },
				"5haibao": { look: poster, hint: "明星海报给白头发的男人", says: "啊啊啊！签名会在哪儿？！" },
				"6shouji": {
					by: "tap",
					onto: "paidui5",
					plays: shock,
					hint: "点一下拿手机的卷发男人",
					says: [["nvzhu", "“宝贝晚安”……群发八十八人？"]],
				},
				paidui6: {
					by: "down",
					plays: shock,
					hint: "金发男人的脸，按住往下一抹",
					says: [["nvzhu", "怎么抹了我一手粉？"]],
				},
				"8hefan": { look: "bento-box", hint: "便当给穿背带裤的红发胖子", says: "有便当？！感情先放一放！" },
				paidui8: { by: "up" },
				"9shuipen": {
					look: washbowl(),
					plays: shock({ thing: null }),
					hint: "花水盆给紫衣卷发男人，冲一冲",
					says: "别泼！……我的头发！漂走了！",
				},
				"10zhaopian": {
					look: photo,
					plays: shock,
					hint: "两人的合影给拿奶瓶的小伙",
					says: "妈！她拿了咱俩的照片！妈——",
				},
				paidui9: { by: "tap" },
				"12gongzitiao": {
					look: "receipt",
					plays: shock,
					hint: "长长的工资条，给戴礼帽的男人",
					says: [["nvzhu", "年薪一百万……积分？"]],
				},
			},
			voices: { qian: "man", meipo: "oldWoman", nvzhu: "woman", mao: "baby" },
			lines: {
				1: ["meipo", "姑娘，九位青年才俊，个个老实！"],
				13: ["meipo", "别走！还剩最后一位，话不多，人老实。"],
				14: ["mao", "喵。"],
				15: ["nvzhu", "就它了！"],
				16: ["nvzhu", "先听听他吹的是哪一句。"],
				31: ["nvzhu", "水全滑下来了！他脸上抹了几层呀？"],
				32: ["qian", "疼！这头发是胶水……不，是头皮粘的！"],
				33: ["qian", "那是我妈和我弟！我真单身！"],
				34: ["qian", "奶瓶？……这是蛋白粉！"],
				21: ["qian", "我太帅，怕你晕倒，才蒙着脸。你敢摘吗？"],
				22: ["qian", "我单身三十年，手都没牵过！"],
				23: ["qian", "我这个人，滴酒不沾。"],
				24: ["qian", "我成熟稳重，从不追星。"],
				25: ["qian", "我心里，只有你一个人。"],
				26: ["qian", "我天生皮肤好，从不化妆。"],
				27: ["qian", "我只谈感情，不谈吃的。"],
				28: ["qian", "我的头发，根根是真的！"],
				29: ["qian", "我从小就特别独立。"],
				30: ["qian", "等等！本人，年薪百万。"],
			},
		}),
	};
});
