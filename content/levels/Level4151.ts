import { Level4151 } from "../../game/subLevelCode4/Level4151";
import {
	aside,
	breathe,
	cry,
	dance,
	garment,
	inTwoHands,
	type Look,
	posing,
	shiver,
	watching,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import { box, faint, hang, oval, picture, resized, shape } from "../kit/shapes";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { banner } from "../scene/banner";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4151, () => {
	const cabbage = picture("a load of cabbage", 110, 100, () =>
		[
			[28, 76],
			[56, 78],
			[84, 76],
			[42, 50],
			[70, 50],
			[56, 24],
		]
			.map(([x, y]) => hang(icon("leafy-green", 48), x, y))
			.join(""),
	);
	const leaf = picture("one leaf", 110, 100, () => hang(icon("leafy-green", 46), 55, 55));
	const bun = (name: string, size: number) =>
		picture(name, 110, 100, () => {
			const dome = (x: number, y: number, half: number) =>
				`M${x - half} ${y}C${x - half} ${y - 1.75 * half} ${x + half} ${y - 1.75 * half} ${x + half} ${y}Q${x + half} ${y + 0.4 * half} ${x + 0.7 * half} ${y + 0.4 * half}H${x - 0.7 * half}Q${x - half} ${y + 0.4 * half} ${x - half} ${y}z`;
			const low = 92 - 0.4 * size;
			return (
				shape(dome(55, low, size), "#d9ab73") +
				shape(dome(55, low, size * 0.95), "#f1d8ac") +
				shape(dome(55 - size * 0.07, low - size * 0.05, size * 0.86), "#fff6e6") +
				faint(0.9, oval(55 - size * 0.36, low - size * 0.78, size * 0.2, size * 0.11, "#ffffff"))
			);
		});
	const luggage = picture(
		"luggage in the snow",
		210,
		200,
		() => oval(112, 184, 92, 14, "#a9bfd6") + hang(icon("luggage", 190), 100, 98),
	);
	/** What stands before the bathhouse, with snow on it. */
	const bathSign = picture(
		{ name: "bathhouse sign", tells: true },
		120,
		190,
		() =>
			box(52, 60, 16, 130, "#8a5a35", 5) +
			box(2, 14, 116, 108, "#b5713f", 12) +
			box(10, 22, 100, 92, "#fff4e2", 8) +
			hang(icon("hot-springs", 80), 60, 68) +
			shape("M0 20Q4 2 30 6Q60 -4 92 6Q118 2 120 20Q90 26 60 20T0 20z", "#ffffff"),
	);
	const earflaps = picture(
		"cap with earflaps",
		170,
		84,
		() =>
			shape("M8 60Q0 78 26 84Q44 80 38 62zM162 60Q170 78 144 84Q126 80 132 62z", "#7a4a2c") +
			shape("M22 66Q20 6 85 6T148 66z", "#5f3a26") +
			shape("M14 72Q10 34 85 34T156 72Q120 60 85 60T14 72z", "#9a6a44"),
	);
	/** What she wears from the first door on: the padded jacket that it showed. */
	const PADDED: Look = {
		clothes: "jacket",
		top: "orange",
		bottom: "navy",
		shoes: "brown",
		flipFlops: undefined,
		pattern: undefined,
	};
	/** As it hangs on the door. */
	const padded = picture("padded jacket", 128, 128, () => hang(garment(PADDED), 64, 92, 0.8));
	/** What she wears in the end. */
	const LOCAL: Look = {
		clothes: "jacket",
		top: "red",
		bottom: "navy",
		pattern: "flowers",
		shoes: "brown",
		flipFlops: undefined,
	};
	const HABITS: DoorPairs = [
		[padded, "t-shirt", "棉袄一裹，鼻涕总算不结冰了。"],
		["dumpling", "rice-ball", "没什么事，也吃顿饺子。"],
		["hot-springs", "shower", "先搓掉一层，再聊天。"],
		[cabbage, leaf, "白菜论车买，不论棵。"],
		["sled", "canoe", "出门坐雪橇，刹车靠尖叫。"],
		[bun("large bun", 50), bun("small bun", 20), "馒头比我脸还大！我服了。"],
		["ice-cream", "hot-beverage", "零下二十度，再来一碗！"],
		["snowman", "beach-with-umbrella", "雪人先到，占了车位。"],
		["garlic", "candy", "生蒜！今晚别跟我说话。"],
		["scarf", "sunglasses", "裹三圈，脖子住进被窝了。"],
		["pot-of-food", "teacup-without-handle", "铁锅炖！能停一条船。"],
		["ice-skate", "thong-sandal"],
	];

	return {
		row: {
			configId: 4151,
			levelName: "南北差异",
			title: "南方姑娘第一次去北方过冬！\n左边还是右边？挑北方人的",
			time: 300,
			tipType: "F",
			isAi: 1,
		},
		...doorStage(Level4151, {
			place: snowLand({ only: ["trees", "hut"] }),
			hero: person(
				"nv",
				"girl",
				{ clothes: "frock", top: "mint", pattern: "dots", shoes: "none", flipFlops: "orange" },
				{
					// So cold, and he eats that! She bends away from him, and still stands between the doors.
					idle: aside(34, watching("right", shiver({ face: "fearful" }))),
					warm: breathe({ face: "happy" }),
					idle2: dance({ thing: null, look: LOCAL }),
					phones: posing(
						{ handL: [92, 196], handR: [62, 30], lean: -4, head: 4 },
						{ face: "happy", thing: icon("mobile-phone", 110), side: "left", look: LOCAL },
					),
					idle3: cry(),
				},
				{
					right0: PADDED,
					right3: { holds: icon("leafy-green", 90) },
					right5: { holds: inTwoHands(resized(bun("bun in her hands", 50), 1.7), 0.42, 0.24) },
					right6: { holds: icon("ice-cream", 90) },
					right8: { holds: icon("garlic", 80) },
					right9: { wears: scarf() },
				},
			).scaled(1.28),
			way: "#dbe7f1",
			things: [
				// Beside the button that slows the doors.
				banner("冰箱失业", 95, 680, "#3f7fb8"),
				// Somebody here is glad of visitors.
				thing("", luggage).at(-308, -330),
				animal("", "penguin", { size: 170 }, { idle: wave() }).at(184, -500),
				thing("bath", bathSign).at(-225, -70).hidden(),
				thing("sled", icon("sled", 140)).at(-185, -215).hidden(),
				thing("snowman", icon("snowman", 170)).at(-318, -75).hidden(),
				thing("stew", icon("pot-of-food", 112)).at(205, -255).hidden(),
			],
			// The doors come from behind him.
			before: [
				// It is the same weather for both of them.
				person(
					"uncle",
					"man-beard",
					{
						clothes: "jacket",
						top: "red",
						build: "fat",
						hat: earflaps,
						shoes: "brown",
						holds: icon("ice-cream", 116),
						holdsIn: "left",
					},
					{
						idle: posing(
							{ handL: [62, 50], handR: [74, 40], lean: -7, head: -4 },
							{ face: "happy", looks: "left", carries: true },
						),
					},
				)
					.at(300, -322)
					.scaled(0.98),
			],
			seconds: 5,
			bubbles: { nv: [-24, 90] },
			pairs: HABITS,
			speaker: "nv",
			voices: { nv: "girl" },
			lines: [
				["nv", "来北方看雪！好冷！我只带了……拖鞋？"],
				["nv", "阿嚏！我的喷嚏，落地有声了。"],
				["nv", "大花袄一穿，我也是北方人了！"],
				["nv", "妈，夏天再来接我。太暖和了，不想走！"],
			],
			said: {
				20: ["nv", "阿嚏！站中间不挑，冻成路标了！"],
				21: ["nv", "左边还是右边？站中间要冻僵的！"],
			},
		}),
		card: { at: [0, 25], width: 900, after: 4.5 },
	};
});
