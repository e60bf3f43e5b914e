/*
 * Furnishes a living room around a pregnant woman, in which ten things that don't suit her are
 * replaced from a tray. Most of the code draws pictures; they come in pairs, one look before and
 * one after, under a single name in the scene. An item in the tray names in onto what it may be
 * dropped on, and brings its hint and the words spoken for it. Soup and apple can trade places, so
 * the scene holds looks and words for both ways of giving them out.
 */
import type { Picture } from "../../engine";
import { Level4066 } from "../../game/subLevelCode4/Level4066";
import { adore, breathe, posing, shock } from "../kit/figures";
import { fading, lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	type Markup,
	mirrored,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { shelf } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { animal, person } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";

/**
 * In swapped, size counts just for a look given by its icon name; a finished picture keeps its own
 * measure. For the peel, 78 is therefore the size of the sparkles, while the banana skin has
 * already been resized. The bag passes two finished icons, 92 and 116, so that the cart may be
 * larger than the backpack, and leaves size out. Without a size a named icon gets 105, which suits
 * the goods on the shelf.
 */
export default level(Level4066, () => {
	/** What is not good for a mother-to-be, and what takes its place. */
	const swapped = (
		name: string,
		before: IconName | Picture,
		after: IconName | Picture,
		x: number,
		y: number,
		size = 105,
	) =>
		twoLooks(
			name,
			typeof before === "string" ? icon(before, size) : before,
			typeof after === "string" ? icon(after, size) : after,
		).at(x, y);
	/** Slices of cucumber on a mask: one sees that it is for beauty. */
	const MASK = picture(
		"cucumber mask",
		110,
		110,
		() =>
			shape("M55 4Q101 6 98 54Q94 104 55 107Q16 104 12 54Q9 6 55 4z", "#cfe3ea") +
			shape("M55 4Q96 6 94 51Q90 99 55 102Q20 99 16 51Q14 6 55 4z", "#fbfeff") +
			shape("M55 50L63 68Q55 73 47 68z", "#d6e8ee") +
			oval(55, 83, 14, 6, "#f0a0a8") +
			line("M42 83H68", "#d9808a", 3) +
			[35, 75]
				.map(
					(x) =>
						disc(x, 42, 17, "#4f9a3c") +
						disc(x, 42, 13.5, "#d3efa8") +
						times(6, (i) => disc(x + 7 * Math.cos(i * 1.05), 42 + 7 * Math.sin(i * 1.05), 1.9, "#8fbf5a")),
				)
				.join(""),
	);

	/** Nobody has looked at its date for months: it is blown up, and smells. */
	const STALE = picture(
		"milk that has gone off",
		105,
		105,
		() =>
			shape("M30 40L40 22H72L82 40Q92 72 82 102H30Q20 72 30 40z", "#f4f8fb") +
			shape("M30 40L40 22H72L82 40z", "#5a8fe0") +
			box(38, 14, 36, 10, "#3f6fb8", 3) +
			shape("M36 58Q46 48 56 58Q68 54 72 66Q70 80 56 78Q40 82 36 70z", "#3a3340") +
			shape("M26 88Q40 80 54 90T86 86Q86 96 82 102H30Q26 96 26 88z", "#a9bf4a") +
			line("M18 40q-10 -9 0 -18t0 -18M94 40q10 -9 0 -18t0 -18", "#8fb53c", 6),
	);

	/** It shows through the dress that there is somebody: he rests on her lap. */
	const BELLY = picture(
		"round belly",
		170,
		290,
		() =>
			fading(
				[
					[0, "#ffb0c8"],
					[0.6, "#f98fb2"],
					[1, "#d9628a"],
				],
				(fill) =>
					shape("M42 142Q85 124 128 142Q160 168 158 200Q148 240 85 242Q22 240 12 200Q10 168 42 142z", fill),
			) +
			line(
				"M44 148Q28 160 22 178M126 148Q142 160 148 178M68 142Q62 150 60 160M102 142Q108 150 110 160",
				"#e0708f",
				4,
			) +
			line("M40 182Q52 162 76 158", "#ffd3e0", 8) +
			hang(icon("red-heart", 34), 88, 202),
	);
	/** One knows it from one's knee: the corner sticks out into the room. */
	const TABLE = picture("table with a sharp corner", 194, 150, () =>
		[
			box(102, 44, 15, 86, "#7a4527"),
			[10, 132].map((x) => box(x, 44, 20, 104, "#a3683d") + box(x, 44, 7, 104, "#c08455")).join(""),
			shape("M4 4H122L182 36H0z", "#e0a470"),
			shape("M4 4H122L132 9H3z", "#efbd8e"),
			shape("M0 36H182L174 54H4z", "#a3683d"),
			faint(0.4, shape("M6 54H172L168 64H6z", "#3a2418")),
		].join(""),
	);
	/** A glint, so that one sees how sharp it is. */
	const SPIKE = picture("sharp corner", 60, 60, () =>
		shape("M30 0Q33 27 60 30Q33 33 30 60Q27 33 0 30Q27 27 30 0z", "#fff6d8"),
	);
	/** A pair as she wears it: her toes point outwards. */
	const onHerFeet = (name: string, shoe: Markup) =>
		picture(name, 210, 116, () => {
			// Her shins come out of the hem.
			const one =
				box(41, 0, 32, 66, "#f7c6a3", 12) +
				faint(0.35, box(41, 0, 32, 15, "#a8552f")) +
				at(18, 56, shoe, 0.76);
			// One leg is drawn in the left half and reflected across the full width of 210: the
			// shin at 41 to 73 comes back at 137 to 169. That is why a shoe has to be drawn with
			// its toe to the left. It starts at 56 and the shin ends at 66, so at a scale of 0.76
			// its upper edge must lie above about 13, or a gap opens at the ankle. Below there is
			// room for a shoe of about 78, since 56 + 0.76 × 78 is just over 115 of the 116.
			return one + mirrored(210, one);
		});
	// The thin heel comes first, so that the body of the shoe covers its upper end. It reaches
	// down to 76, which the scale turns into about 114 in the picture, close to the lower edge.
	// The darker red follows the underside of the same outline; if one path is reshaped, the other
	// has to be as well.
	const HEELS = onHerFeet(
		"high heels",
		line("M66 40L69 76", "#8f1230", 7) +
			shape(
				"M25 9Q49 1 73 9L74 34Q74 50 64 52Q54 56 46 68Q38 76 22 75Q0 74 2 56Q0 40 6 26Q12 16 25 9z",
				"#e0263f",
			) +
			shape("M64 52Q54 56 46 68Q38 76 22 75Q8 74 4 66Q24 70 38 62Q52 50 74 40Q74 50 64 52z", "#a8152f") +
			line("M27 14Q49 7 71 14", "#ff8a98", 6) +
			line("M14 56Q18 46 28 40", "#ff9aa6", 6),
	);
	/** It is soft, and broad enough for two. */
	const ARMCHAIR = picture("armchair for two", 420, 400, () =>
		[
			faint(0.3, oval(210, 384, 200, 16, "#3a2418")),
			box(50, 350, 26, 38, "#8a5430", 6) + box(344, 350, 26, 38, "#8a5430", 6),
			lit("#5fa79c", (fill) => shape("M62 330V96Q62 10 210 10T358 96V330z", fill)),
			line("M84 300V104Q86 34 210 32T336 104V300", "#8fcfc4", 6),
			lit("#4d9388", (fill) => box(64, 262, 292, 104, fill, 22)),
			lit("#7cc2b6", (fill) => box(72, 236, 276, 56, fill, 26)),
			...[14, 334].map(
				(x) =>
					lit("#5fa79c", (fill) => box(x, 186, 72, 182, fill, 30)) + oval(x + 36, 208, 32, 22, "#86cbbf"),
			),
		].join(""),
	);
	/** It curls up to whoever would rather not have it. */
	const SMOKE = drawing({ name: "smoke", flies: true }, 220, 210, () => {
		// The line begins at the lower right and wanders up to the left, because the smoker stands
		// at x 246 and the woman sits at -50. Each T goes on smoothly from the bend before it, so
		// moving one early point changes the curls after it. The arc near the end rolls the tip
		// up.
		const curl =
			"M206 196Q176 190 184 162T150 140Q122 134 132 106T96 88Q60 84 66 56A26 24 0 1 1 100 62Q84 74 78 58";
		// The same curve is used twice: broad and pale, then half as thick and a little greyer,
		// shifted and shrunk to 0.94 so that the two drift apart. The shift keeps the second one
		// in the picture: its start moves from 206,196 to about 210,178, within 220 by 210.
		return faint(0.55, line(curl, "#f4f8fb", 12) + at(16, -6, line(curl, "#dfe7ee", 6), 0.94));
	});
	// Made by the same helper as HEELS, it has the same box and the same shins, so when one look
	// takes the place of the other only the shoes change. The sole ends at 63, about 104 in the
	// picture, some 10 higher than the tip of the high heel.
	const TRAINERS = onHerFeet(
		"running shoes",
		shape("M25 11Q49 3 73 11L76 40V56H2Q-4 36 14 28Q24 24 25 11z", "#6f8fd8") +
			box(-1, 50, 78, 13, "#ffffff", 6) +
			line("M26 22L42 30M20 32L36 40", "#ffffff", 5),
	);

	// Ten items fill two rows of five. The first name in an item's onto is the thing it is meant
	// for, and further names are places nearby or the woman herself. Keys with a > hold the words
	// for the other choice: the pot is listed for popo and the apple for ice, while "pot>ice" and
	// "apple>popo" speak when they are given the other way round. Whoever renames pot, apple, ice
	// or popo has to change these keys too.
	return {
		row: {
			configId: 4066,
			levelName: "小美怀孕",
			title: "小美怀孕了！\n换掉10样不合适的东西",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4066, {
			place: livingRoom({ only: ["window"], plain: true }),
			// The shelf and its goods are raised by the same 42; a different number for one of
			// them would leave it floating or sunk. The hidden soup has the place of the ice
			// cream, whose second look is the apple, and is there for the pot. The glint sits on
			// the table's corner: 182,36 in a picture of 194 by 150 around -279,-219 comes to
			// -194,-180. Move the table, and sharp and the landing place of the socks must go
			// along. The woman is drawn without legs; heels brings her shins, so it belongs right
			// below her.
			things: () => [
				higher(thing("shelf", shelf({ width: 370, height: 150, rows: 1, goods: "none" })).at(-180, 425), 42),
				higher(swapped("lipstick", "lipstick", MASK, -295, 418), 42),
				higher(swapped("niunai", STALE, "glass-of-milk", -180, 418), 42),
				higher(swapped("ice", "soft-ice-cream", "red-apple", -65, 418), 42),
				higher(thing("soup", icon("pot-of-food", 105)).at(-65, 418).hidden(), 42),
				person(
					"popo",
					"old-woman",
					{ top: "purple" },
					{
						idle: posing(
							{ handL: [52, 110], lean: -5, head: -4 },
							{ watches: "right", mouth: "smile", thing: icon("hot-pepper", 96), side: "left" },
						),
						proud: adore({ thing: icon("pot-of-food", 130), face: "happy" }),
						"proud of an apple": adore({ thing: icon("red-apple", 110), face: "happy" }),
						startled: shock,
					},
				)
					.at(-270, -190)
					.scaled(0.95),
				person(
					"guimi",
					"woman-red-hair",
					{ top: "mint" },
					{
						idle: posing(
							// She holds her nose, and fans it away.
							{ handL: [34, 96], handR: [10, 186], lean: -7, head: -6 },
							{ face: "shocked", watches: "down right" },
						),
						later: breathe,
						startled: breathe({ face: "shocked" }),
					},
				)
					.at(142, -112)
					.scaled(0.94),
				thing("", ARMCHAIR).at(-50, -80).scaled(0.98),
				thing("table", TABLE).at(-279, -219),
				thing("sharp", SPIKE).at(-196, -182),
				person(
					"xiaomei",
					"woman",
					{
						clothes: "tunic",
						top: "pink",
						build: "fat",
						shoes: "none",
						legs: false,
						pose: "sits",
						wears: BELLY,
					},
					{
						idle: posing(
							// One hand for the little one, the other against the smoke.
							{ handL: [48, 66], handR: [34, 118], lean: 7, head: 7 },
							{ face: "worried", watches: "right" },
						),
						// She is hot until she gets the fan.
						later: breathe({ face: "tired" }),
						relieved: breathe({ face: "happy" }),
					},
					{ fan: { holds: icon("folding-hand-fan", 130) } },
				)
					.at(-50, -250)
					.scaled(1.14),
				on("xiaomei", area("sweat", -50, 160, 220, 160)),
				area("sun", 250, 232, 160, 130),
				swapped("bag", icon("backpack", 92), icon("shopping-cart", 116), 94, -246),
				twoLooks("heels", HEELS, TRAINERS).at(-49, -236),
				person(
					"noSmoking",
					"man",
					{ top: "blue" },
					{
						idle: posing(
							{ handL: [70, 40], handR: [66, 176], lean: -4 },
							{ thing: icon("cigarette", 62), face: "startled", watches: "right" },
						),
						adores: adore,
						startled: breathe({ face: "shocked" }),
					},
				)
					.at(246, -276)
					.scaled(0.84)
					.mirrored(),
				thing("smoke", SMOKE).at(128, 2),
				animal("cat", "cat", { size: 158, shadow: "near" }, { idle: breathe }).at(-296, -168),
				swapped("peel", resized(bananaPeel(), 0.75), "sparkles", 196, -262, 78),
			],
			tray: { columns: 5, cell: 100 },
			items: {
				xiezi: {
					look: "running-shoe",
					onto: ["heels", "xiaomei"],
					hint: "运动鞋给小美，高跟鞋下班",
					says: [["xiaomei", "运动鞋！十个脚趾头一起鼓掌。"]],
				},
				broom: {
					look: "broom",
					onto: "peel",
					hint: "扫帚拖到地上的香蕉皮",
					says: [["popo", "香蕉皮扫掉了，全家都不用练滑冰啦。"]],
				},
				cucumber: {
					look: MASK,
					onto: ["lipstick", "guimi", "xiaomei"],
					hint: "黄瓜面膜拖到架子左边的口红上",
					says: [["guimi", "口红先放假！黄瓜敷一半，吃一半。"]],
				},
				fresh: {
					look: "glass-of-milk",
					onto: ["niunai", "xiaomei"],
					hint: "牛奶杯拖到架子中间的臭牛奶上",
					says: [["xiaomei", "那瓶牛奶比宝宝还大三岁！喝新鲜的。"]],
				},
				fan: {
					look: "folding-hand-fan",
					onto: ["xiaomei", "sweat", "sun"],
					hint: "扇子给小美，她直冒汗",
					says: [["xiaomei", "凉快！宝宝好像打了个喷嚏。"]],
				},
				cart: {
					look: "shopping-cart",
					onto: ["bag", "xiaomei"],
					hint: "小推车拖到地上的红背包，让轮子背",
					says: [["guimi", "这么沉？你包里装了一头牛吗？"]],
				},
				pot: {
					look: "pot-of-food",
					onto: ["popo", "xiaomei"],
					hint: "那锅汤或苹果，给拿辣椒的奶奶",
					says: [["popo", "辣椒归我，鸡汤归你！"]],
				},
				apple: {
					look: "red-apple",
					onto: ["ice", "xiaomei"],
					hint: "苹果或那锅汤，拖到架子右边的冰淇淋上",
					says: [["xiaomei", "苹果也行，至少不会化在手上。"]],
				},
				"pot>ice": { says: [["xiaomei", "冰淇淋变鸡汤！牙齿都暖和了。"]] },
				"apple>popo": { says: [["popo", "辣椒归我，苹果归你！"]] },
				socks: {
					look: "socks",
					onto: ["table", "sharp"],
					lands: { at: [-230, -172], size: 84, turned: 90 },
					hint: "袜子拖到左边尖尖的桌角，别着凉",
					says: [["noSmoking", "桌子穿上袜子，撞上不疼，还不着凉！"]],
				},
				noSmoking: {
					look: "no-smoking",
					onto: ["noSmoking", "smoke"],
					hint: "禁烟牌给冒烟的眼镜男",
					says: [["noSmoking", "烟戒了！从今天起，我只冒粉红泡泡。"]],
				},
			},
			voices: { xiaomei: "woman", popo: "oldWoman", guimi: "woman", noSmoking: "man", baobao: "baby" },
			bubbles: [bubble("baobao", -50, -105, { below: true })],
			lines: {
				1: ["xiaomei", "医生说我怀孕啦！\n这屋里……哪儿都不对劲？"],
				12: ["noSmoking", "都收拾好了，请女王陛下视察！"],
				13: ["xiaomei", "满分！那……半夜的酸辣粉，谁去买？"],
				14: ["baobao", "多放辣！"],
				18: ["xiaomei", "脚不冷……哎哟！又撞上那个桌角！"],
				17: ["guimi", "扇不完的！得让他别抽了！"],
			},
		}),
	};
});
