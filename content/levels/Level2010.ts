/*
 * Builds a desert scene around a stranded fish that wants a home by the water. Pictures are drawn
 * first, often in pairs or series for the states one thing passes through, and are then placed
 * under names that the items, voices and lines refer to. By the hints, the sword is the hub: once
 * polished it splits the dune into a lake and cuts a branch from the grown tree for a bow, which
 * deals with the second sun. Soup, shade and a friendlier sun are the fish's other wishes before
 * it can be dragged to the lake.
 */
import type { Picture } from "../../engine";
import { Level2010 } from "../../game/subLevelCode2/Level2010";
import { combined } from "../kit/combined";
import { breathe, cheer, hop, keeping, point, posing, shock, sweat, watching } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { desert } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { softLight } from "../kit/shining";
import { fishBowl, heap, pot, tree } from "../kit/things";
import { cleanerFish } from "../kit/things/goldfish";
import { toned } from "../kit/toned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { bubble, tokens } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level2010, () => {
	// Rusty and polished sword differ only in colour, so it keeps its outline when it improves. It
	// is drawn upright and then turned by 200 degrees, which points it down and a little to the
	// left: the tip, 66 from the centre, ends about 23 to the left and 62 below. The mound of sand
	// that hides the tip is therefore placed 18 to the left of the sword; move or turn one and the
	// other must follow.
	const blade = (name: string, color: string) =>
		picture(name, 130, 130, () =>
			at(
				65,
				65,
				shape("M-9 20V-56L0 -66L9 -56V20z", color) +
					box(-26, 18, 52, 12, "#b8772f", 5) +
					box(-6, 28, 12, 30, "#7a4a21", 5),
				1,
				200,
			),
		);
	// It points to the right. The head starts at x = 100, before the shaft ends at 110, so the two
	// join without a gap.
	const arrow = picture(
		"arrow",
		130,
		30,
		() => line("M10 15H110", "#a9713f", 7) + shape("M100 2L128 15L100 28z", "#6f7f92"),
	);
	/** It stands on the fish's head by itself: nobody holds its handle. */
	const shade = drawing("umbrella without a handle", 220, 220, () =>
		cutTo(0, 0, 220, 140, markup(icon("umbrella", 220))),
	);
	// The crown is drawn over the brim and ends at y = 74, near the brim's middle line at 76. The
	// front half of the brim stays visible below it, which makes the hat look seen slightly from
	// above.
	const strawHat = picture(
		"straw hat",
		240,
		100,
		() =>
			oval(120, 76, 120, 24, "#e8bf62") +
			shape("M62 74Q66 4 120 4T178 74z", "#f5d27c") +
			line("M64 66H176", "#e0566f", 12),
	);
	// The water sits 5 higher than the sand around it and is smaller, so the bank is 6 wide at the
	// back and 16 at the front, as if seen at a slant. It is as wide as the dune it replaces, 380.
	const lake = picture(
		"lake",
		380,
		130,
		() =>
			oval(190, 75, 190, 55, "#d9a95c") +
			oval(190, 70, 172, 44, "#5fc0ec") +
			line("M90 60H150M210 84H290", "#d6f3ff", 7),
	);
	/** Broad wet ribbons with wavy edges, pegged to the rack: nothing else hangs so limply. */
	const kelp = picture("kelp", 120, 130, () =>
		[
			[24, 112],
			[62, 130],
			[98, 104],
		]
			.map(([x = 0, long = 0], i) => {
				// Four steps make up the length of a ribbon: for long = 130 a step is 30, and from
				// y = 8 the ribbon reaches 128, just inside the picture's 130.
				const [step, wide] = [(long - 10) / 4, 17];
				// Two steps downwards, one bowing to each side. The commands are relative and
				// return to the same x, so the piece can be repeated and still ends straight below
				// its start. A control point 9 aside moves the curve itself by 4.5.
				const edge = (side: number) =>
					`q${side * 9} ${step / 2} 0 ${step}q${-side * 7} ${step / 2} 0 ${step}`;
				// The same way upwards, for the left side. It starts at the bottom with a bow to
				// the left, where the right side has just ended with one to the left as well. So
				// both sides sway together and the ribbon waves instead of swelling and narrowing.
				const back = `q-9 ${-step / 2} 0 ${-step}q7 ${-step / 2} 0 ${-step}`;
				// Round the outline clockwise: along the top, down the right side, back along the
				// bottom and up the left. Both sides need the same number of repeats, or the path
				// would not come back to y = 8 before it is closed.
				const whole = `M${x - wide} 8H${x + wide}${edge(1).repeat(2)}H${x - wide}${back.repeat(2)}z`;
				// The middle vein runs 3.7 steps from y = 14 and so ends just above the lower
				// edge: at 125 of 128 for the longest ribbon. The two pegs come last because they
				// grip the top from the front.
				return (
					shape(whole, i % 2 ? "#5a4a22" : "#4a3f1e") +
					line(`M${x - 4} 14q8 ${step} 0 ${2 * step}t0 ${1.7 * step}`, "#8a7636", 6) +
					[-9, 9].map((aside) => box(x + aside - 3, 0, 7, 18, "#f2d9a0", 2)).join("")
				);
			})
			.join(""),
	);
	/** Ribbons of it swim in it, and its smell goes far. */
	const kelpSoup = picture(
		"bowl of kelp soup",
		110,
		110,
		() =>
			line("M36 30q-9 -12 0 -24M56 26q-9 -12 0 -22M76 30q-9 -12 0 -24", "#ffffff", 6) +
			shape("M6 52H104Q100 102 55 104T6 52z", "#3f7fb8") +
			line("M14 70Q54 84 96 70", "#cfe6f5", 6) +
			oval(55, 51, 50, 15, "#8fc2e6") +
			oval(55, 52, 43, 11, "#f2d38a") +
			line("M20 50Q32 40 44 52T68 50T92 52", "#4a5a24", 10) +
			line("M34 59Q48 50 60 59T82 58", "#66782f", 7) +
			line("M24 47Q33 42 42 50", "#8a9c46", 3),
	);
	/** The mountain stands behind a dune, which runs out into the sand. */
	const ridge = picture("ridge of sand", 520, 150, () =>
		fading(
			[
				[0, "#eabb86"],
				[0.55, "#e6b983"],
				[1, "#e2b67e", 0],
			],
			(fill) => shape("M0 96Q90 60 170 40Q270 8 360 30Q440 44 520 30V150H0z", fill),
		),
	);
	/** Where it has dug itself in, the sand is dark. */
	const hollow = drawing("hollow in the sand", 460, 130, () =>
		fading(
			[
				[0, "#8f5a34"],
				[1, "#b97f4e"],
			],
			(fill) => oval(230, 65, 228, 62, fill),
		),
	);
	/** What lies down here sinks in. */
	const rimOfSand = picture("rim of sand", 400, 90, () =>
		fading(
			[
				[0, "#f4cd98"],
				[0.7, "#e0b07a"],
				[1, "#dba768", 0],
			],
			(fill) =>
				shape(
					"M0 56Q24 30 60 24Q88 2 118 20Q150 34 196 26T292 18Q330 -2 356 26Q388 34 400 56Q380 90 200 90T0 56z",
					fill,
				),
		),
	);
	/** Its cloth sags under a fish, and rises behind its tail. */
	const deckchair = picture("deckchair", 440, 230, () => {
		const on = (i: number, below = 0) => {
			// There are 11 stripes and so 12 points, numbered 0 to 11. This 11, the 11 stripes and
			// the 12 points of the edge have to change together.
			const along = i / 11;
			// A parabola that starts at y = 100, sinks to about 164 at 0.4 of the length, is back
			// at 100 at 0.8 and rises to 20 at the end. Larger y is lower, so this is the sag and
			// then the raised back. Passing 36 as below gives the lower side of the cloth.
			return `${10 + 420 * along} ${100 + 400 * along * (0.8 - along) + below}`;
		};
		// Each point brings its own "L"; slice takes the first one off, since a path must begin
		// with "M" and the coordinates directly.
		const edge = (below: number) => `M${times(12, (i) => `L${on(i, below)}`).slice(1)}`;
		// The legs are drawn first, so that the cloth hides where they cross it. Neighbouring
		// stripes share the points on(i + 1), which leaves no gaps along the curve.
		return (
			line("M80 130L46 226M330 130L372 226", "#8a5a38", 13) +
			times(11, (i) =>
				shape(`M${on(i)}L${on(i + 1)}L${on(i + 1, 36)}L${on(i, 36)}z`, i % 2 ? "#fff4e0" : "#f0566f"),
			) +
			line(edge(0), "#b98252", 10)
		);
	});
	/** Somebody dries his kelp over the fire. */
	const rack = picture(
		"drying rack",
		160,
		230,
		() =>
			line("M30 20L8 226M130 20L152 226M16 34H144", "#8a5a38", 11) +
			line("M29 20L7 226M129 20L151 226M18 32H142", "#b98252", 4),
	);
	/** The mountain smokes: the plume drifts off far above it. */
	const plume = picture("plume of smoke", 420, 560, () => {
		// From the crater upwards as x, y and radius. The puffs grow from 34 to 92 and overlap, so
		// the plume looks like one body that spreads as it rises.
		const puffs = [
			[112, 500, 34],
			[128, 446, 46],
			[102, 388, 56],
			[146, 330, 68],
			[204, 262, 76],
			[190, 188, 84],
			[280, 140, 92],
			[330, 84, 78],
		] as const;
		// Shadows, bodies and lights are three complete passes, so no puff's shadow falls on the
		// body of another. A light is moved by 0.24 of the radius both ways and has 0.6 of its
		// size: it reaches 0.94 of the radius at most and stays within its puff.
		return (
			puffs.map(([x, y, r]) => disc(x + 8, y + 8, r, "#b9a8a4")).join("") +
			puffs.map(([x, y, r]) => disc(x, y, r, "#d9cbc4")).join("") +
			puffs.map(([x, y, r]) => disc(x - r * 0.24, y - r * 0.24, r * 0.6, "#eee3da")).join("")
		);
	});
	/** Where it speaks: its words stand clear of his face. */
	const mouth = area("mouth", 30, 350, 60, 60);
	/** Here was a puddle once. */
	const driedPool = picture(
		"dried pool",
		440,
		110,
		() =>
			oval(220, 55, 220, 54, "#c98f56") +
			oval(220, 60, 206, 47, "#dba768") +
			line(
				"M30 52L96 62L140 34L196 58L262 40L318 66L404 48M96 62L124 96M196 58L206 104M262 40L250 10M318 66L330 94M140 34L122 14",
				"#a86f3f",
				5,
			),
	);
	/** What covers the tip of the old sword. */
	const mound = picture(
		"mound of sand",
		120,
		40,
		() =>
			shape("M0 38Q30 32 52 8Q66 -4 82 12Q96 34 120 38z", "#c98f56") +
			shape("M0 38Q30 32 50 10Q62 2 72 14Q84 34 104 38z", "#edbf7c"),
	);
	/** As high as his hand, and flat: the small fish stands in its glass before the large one. */
	const ledge = picture(
		"flat rock",
		170,
		130,
		() =>
			shape("M12 24Q20 8 60 8H124Q156 8 160 26L166 104Q160 126 136 124H34Q8 126 4 106z", "#b9a08e") +
			shape("M12 24Q20 8 60 8H124Q156 8 160 26Q150 42 90 42T12 24z", "#ecdcc8") +
			shape("M12 40Q50 44 62 42L48 122H34Q8 126 4 106z", "#d3bda9") +
			line("M104 44L118 72L106 92M118 72L138 80", "#86705f", 4),
	);
	/** The air trembles round the sun. */
	const heat = softLight("heat of the sun", 640, 640, "#fff2b0", 0.8);
	// The fire is behind the pot and the contents are in front of it. Without inside only fire and
	// pot are drawn, which is the last of the four states of "huo_dui": water, kelp, finished
	// soup, empty.
	const withPot = (name: string, inside?: Picture) =>
		picture(
			name,
			170,
			180,
			() =>
				hang(icon("fire", 120), 85, 122) +
				stand(pot({ width: 140, height: 90 }), 85, 110) +
				(inside ? hang(inside, 85, 40, 0.8) : ""),
		);
	// The flames stand behind the mountain and rise over its top, while the burst is in front of
	// it. The mountain is 270 here and 250 while calm, so it swells a little as it breaks out.
	const erupting = picture(
		"eruption",
		330,
		330,
		() =>
			hang(icon("fire", 200), 165, 90) +
			hang(icon("volcano", 270), 165, 195) +
			hang(icon("collision", 110), 165, 70),
	);

	/** The one that can be talked to stares at the other one: this is its sky. */
	const glaring = picture("glaring sun", 260, 260, () =>
		at(
			0,
			0,
			hang(icon("sun", 190), 95, 95) +
				disc(70, 88, 14, "#ffffff") +
				disc(120, 88, 14, "#ffffff") +
				disc(63, 90, 7, "#4a2c18") +
				disc(113, 90, 7, "#4a2c18") +
				line("M50 64L84 78M140 64L106 78M76 128Q95 114 114 128", "#7a3a12", 8),
			260 / 190,
		),
	);
	/** The second one peeps out behind it, and enjoys the heat. */
	const gloating = picture("gloating sun", 260, 260, () =>
		at(
			0,
			0,
			hang(toned(icon("sun", 190), "#ff7a3a", 0.35), 95, 95) +
				line("M50 84q14 -16 30 0M104 84q14 -16 30 0", "#7a3a12", 8) +
				shape("M56 108Q94 122 134 104Q124 150 94 148Q64 146 56 108z", "#7a2a1c") +
				line("M62 114Q94 126 128 111", "#ffffff", 7),
			260 / 190,
		),
	);

	/** What comes down to them when the mountain breaks out. */
	const lava = picture(
		"lava and stones",
		700,
		560,
		() =>
			shape(
				"M440 0Q500 -8 520 10Q540 120 600 190T640 400Q560 470 470 420Q480 260 430 170T440 0z",
				"#f0561f",
			) +
			shape("M470 20Q494 130 540 220T580 400Q540 430 510 400Q520 250 470 160z", "#ffb02e") +
			[
				[90, 330, 60],
				[230, 420, 44],
				[330, 250, 38],
				[160, 170, 30],
			]
				.map(
					([x, y, size]) =>
						hang(icon("fire", size * 2), x, y - size * 0.8) + hang(icon("rock", size * 2), x, y),
				)
				.join(""),
	);

	return {
		row: {
			configId: 2010,
			levelName: "沙漠孤鱼",
			title: "一条鱼，住在沙漠里！\n六枚金币帮它找到家",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [-60, -60], width: 760 },
		...itemScene(Level2010, {
			place: desert({ only: [], ownSun: true }),
			// Again from back to front: the rim of sand follows the fish so that it seems sunk in,
			// and a mound follows the sword. Only the bowl and the kelp are set to hide after
			// success; the sword is needed for several targets and has to stay. The fish holds the
			// mouth area, and its speech bubble uses that same object, so the two belong together.
			// The six coins match the six items whose hints ask for one. What is dragged is either
			// draggable in this list, like the sword, or gets a look from its item, like the bow
			// and the soup.
			things: () => [
				banner("海景房 开盘", 0, 750, "#2f7fb8"),
				thing("", plume).at(296, 214).scaled(0.62),
				thing("", heat).at(-20, 420),
				thing("tai_yang2", gloating).at(-236, 372).scaled(0.8).inSight(),
				improves("tai_yang", glaring, icon("smiling-face-with-sunglasses", 250))
					.at(-10, 270)
					.scaled(1.06)
					.inSight(),
				thing("jian_tou", arrow).hidden(),
				improves("huo_shan", toned(icon("volcano", 250), "#f2d3a2", 0.5), erupting).at(226, -20),
				thing("", ridge).at(190, -36),
				improves("shu", icon("seedling", 82), tree({ width: 280, height: 380 })).at(-34, -72),
				thing("", mound).at(-34, -72).scaled(1.2),
				improves("sha_qiu", heap({ width: 380, height: 170, color: "#b87a48" }), lake).at(190, -170),
				thing("", ridge).at(170, -186).scaled(1, 0.5),
				// It is large: wherever it is held there, it is meant to live there.
				area("at sha_qiu", 200, -90, 380, 260),
				thing("qing_jie", cleanerFish(100)).at(260, -110).hidden(),
				group(
					"jia_ren",
					(["fish", "tropical-fish", "blowfish", "tropical-fish", "fish"] as const).map((one, i) =>
						animal(
							"",
							one,
							{ size: i % 2 ? 60 : 74, shadow: false },
							{ idle: hop({ length: 0.7 + i * 0.1 }) },
						).at(190 + i * 31, i % 2 ? -112 : -152),
					),
				).hidden(),
				thing("", driedPool).at(70, -338),
				thing("", hollow).at(94, -306),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tunic", top: "white", bottom: "brown" },
					{
						// Here is water, as much as there is.
						idle: posing(
							{ handL: [50, 172], handR: [120, 112], lean: -10, head: -9 },
							{ watches: "down right", face: "worried" },
						),
						// His bow stays below what is said.
						idle2: keeping(cheer(), { handR: [56, 84] }),
						idle3: point(),
						idle4: shock(),
					},
					{ mao: { hat: strawHat }, gong: { holds: icon("bow-and-arrow", 130) } },
				)
					.at(-276, -320)
					.scaled(1.14),
				draggable(
					animal(
						"yu",
						"tropical-fish",
						{ size: 400 },
						{
							idle: watching("left", sweat({ face: "alarmed" })),
							idle2: breathe(),
							idle3: hop(),
							idle4: shock(),
						},
						{ mao: { hat: shade } },
					),
					"yu",
				)
					.at(84, -350)
					.holding(mouth),
				thing("rim", rimOfSand).at(94, -322).scaled(1.14, 1.3),
				thing("tang_yi", deckchair).at(94, -300).hidden(),
				thing("yan_jiang", lava).at(80, -160).hidden(),
				thing("ledge", ledge).at(-136, -276).scaled(0.86, 0.94),
				draggable(improves("jian", blade("rusty sword", "#a8683c"), blade("sword", "#dfe9f2")), "jian").at(
					-232,
					-356,
				),
				thing("", mound).at(-250, -366).scaled(1.2),
				draggable(improves("qing_dao_fu", fishBowl(cleanerFish(66))), "qing_dao_fu", {
					drag: { isSuccessHide: true },
				}).at(-140, -222),
				thing("rack", rack).at(306, -262),
				improves(
					"huo_dui",
					withPot("pot of water", icon("droplet", 70)),
					withPot("kelp in the pot", kelp),
					withPot("kelp soup", combined(kelp, [icon("sparkles", 70), 20, 20])),
					withPot("empty pot"),
				).at(306, -380),
				draggable(thing("hai_dai", kelp), "hai_dai", { drag: { isSuccessHide: true } }).at(306, -212),
			],
			tokens: tokens("coin", icon("coin", 92), 6),
			speaker: "ye_ye",
			bubbles: [bubble("yu", 0, 0, {}, mouth)],
			items: {
				jian: { hint: "金币给地上生锈的剑，磨一磨", says: "宝剑磨亮了！什么都劈得开！" },
				ye_ye: { hint: "金币给爷爷，买顶帽子", says: "帽子真大，我住进去都行。" },
				"jian>sha_qiu": {
					hint: "剑拖到大鱼后面的沙丘，劈开它",
					says: "一剑下去，挖出一个湖！我只想挖红薯。",
				},
				"qing_dao_fu>sha_qiu": {
					hint: "玻璃缸里的清道夫鱼拖进湖里，让它打扫",
					says: [["yu", "来了个打扫卫生的！先擦玻璃。"]],
				},
				shu: { hint: "金币给小树苗，快快长大", says: "大树！终于有地方乘凉了！" },
				"jian>shu": { hint: "剑给大树，削根树枝", says: "削一根树枝，做把好弓！" },
				"gong>ye_ye": {
					look: "bow-and-arrow",
					onto: ["ye_ye", "tai_yang2"],
					// Beside the trunk, where nobody's face is.
					at: [66, 26],
					hint: "弓给爷爷，把多余的太阳射下来",
					says: "一个就够热了，你先下班！",
				},
				yu: { hint: "金币给大鱼，帮它遮遮阳", says: [["yu", "我打伞，不是怕雨，是想雨。"]] },
				hai_dai: {},
				"jian>hai_dai": { says: "海带不用切！它想整条下锅！" },
				"hai_dai>huo_dui": {},
				huo_dui: { hint: "先把架子上的海带拖进锅里，再给锅一枚金币", says: "金汤海带！贵就贵在这个金。" },
				"tang>yu": {
					look: kelpSoup,
					at: [300, -260],
					hint: "那碗海带汤给大鱼，暖暖胃",
					says: [["yu", "呜呜，是老家大海的味道！"]],
				},
				tai_yang: { hint: "金币给瞪眼的太阳，好好商量", says: [["yu", "太阳收了钱，不瞪我了。"]] },
				"yu>sha_qiu": { onto: ["sha_qiu", "at sha_qiu"] },
			},
			voices: { ye_ye: "oldMan", yu: "animal", huo_shan: "monster" },
			lines: {
				22: ["yu", "那个太阳不收钱，得射下来！"],
				23: ["yu", "太阳太高！我又没有胳膊！"],
				24: ["ye_ye", "海带不要钱，它想下锅！"],
				25: ["huo_shan", "轰隆……我不缺钱，我最恨烧钱的！"],
				26: ["ye_ye", "小清洁工不收钱，它想找水上班！"],
				27: ["yu", "我老乡晒成干了，只能熬汤了！"],
				28: ["yu", "别劈我！谁挡海景劈谁！"],
				29: ["yu", "往哪儿搬？我要有水的房子！"],
				30: ["ye_ye", "我喝茶。这汤，谁想家谁喝。"],
				31: ["huo_shan", "空火烧钱？！我要发火了！先煮点什么！"],
				32: ["yu", "这叫海景？全是沙子！"],
				33: ["yu", "太晒了！这么下水，我就成鱼汤了！"],
				34: ["yu", "两个太阳一起烤，湖都要烧开了！"],
				35: ["yu", "搬家前，好想喝一口老家的味道……"],
				36: ["yu", "太阳还瞪着我，我不敢搬！"],
				37: ["yu", "劈它干吗？谁挡海景劈谁！"],
				38: ["ye_ye", "剑够不着太阳！得用射的！"],
				1: ["yu", "说好的海景房，海呢？"],
				6: ["ye_ye", "晒得没力气，弓都拉不开。"],
				9: ["ye_ye", "锈成这样，只能拌沙子。"],
				10: ["yu", "没水，它怎么上班？"],
				13: ["ye_ye", "这点小苗，牙签都做不了。"],
				15: ["ye_ye", "海带下锅！尝一口……没什么味。"],
				17: ["ye_ye", "谁往火里扔钱？火山都眼红了！"],
				19: ["yu", "有湖有树有邻居！我要写信叫全家来……"],
				21: ["yu", "湖！先找人打扫打扫，我再搬家。"],
				40: ["yu", "湖！这才叫海景房！"],
				41: ["ye_ye", "这树枝真韧，不做把弓可惜了。"],
				42: ["ye_ye", "汤太淡！得加点“金”贵的！"],
				20: ["yu", "……信还没写呢！把我挤出来了！"],
			},
		}),
	};
});
