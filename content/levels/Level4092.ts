import type { Picture } from "../../engine";
import { Level4092 } from "../../game/subLevelCode4/Level4092";
import { combined } from "../kit/combined";
import { adore, cry, garment, greet, littleArm, littleLeg, shock, vanish } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { houseFront } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { brickWall, door, leeks, signboard, spinach } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4092, () => {
	const MOUTHS = { smiles: "M94 162Q112 176 130 162", weeps: "M94 174Q112 156 130 174" };

	const face = (what: IconName, mouth: keyof typeof MOUTHS = "smiles") =>
		picture(
			`${what} that ${mouth}`,
			230,
			230,
			() =>
				hang(icon(what, 230), 115, 115) +
				disc(82, 128, 13, "#ffffff") +
				disc(142, 128, 13, "#ffffff") +
				// Whoever weeps looks over to the door.
				(mouth === "weeps"
					? disc(89, 126, 7.5, "#3a3340") + disc(149, 126, 7.5, "#3a3340")
					: disc(85, 131, 7, "#3a3340") + disc(139, 131, 7, "#3a3340")) +
				line(MOUTHS[mouth], "#3a3340", 6) +
				(mouth === "weeps" ? hang(icon("droplet", 40), 74, 160) + hang(icon("droplet", 34), 150, 172) : ""),
		);
	/** Without the air that icons keep below themselves. */
	const onGround = (mouth: keyof typeof MOUTHS) =>
		picture(`onion on the ground ${mouth}`, 230, 214, () => markup(face("onion", mouth)));
	const leafy = picture("pineapple leaves", 170, 130, () =>
		[
			[85, 0],
			[40, 20],
			[130, 20],
			[12, 56],
			[158, 56],
		]
			.map(([x, y]) =>
				shape(`M${x} ${y}Q${(x + 85) / 2 + 20} 70 98 128H72Q${(x + 85) / 2 - 20} 70 ${x} ${y}z`, "#4fb66a"),
			)
			.join(""),
	);
	/** Large enough to hide the head below. */
	const onionHead = (mouth?: keyof typeof MOUTHS) =>
		picture(`onion head ${mouth}`, 290, 290, () => at(0, 0, markup(face("onion", mouth)), 290 / 230));
	const onion = (top?: Picture, smell?: Picture) =>
		overHead(onionHead(), () => (top ? hang(top, 145, -14) : "") + (smell ? hang(smell, 30, 150) : ""));
	/** What his head smells of sticks at his ear, whatever grows on it. */
	const SMELLS = {
		perfume: icon("cherry-blossom", 90),
		garlic: icon("garlic", 96),
		stink: icon("cheese-wedge", 96),
	};
	/** A head for each smell, each sort of hair, and both. */
	const heads = () => {
		const hair = { leek: leeks(), chili: icon("hot-pepper", 130), leaves: leafy };
		const smells = Object.entries(SMELLS);
		return Object.fromEntries([
			...smells.map(([name, smell]) => [name, { hat: onion(undefined, smell) }] as const),
			...Object.entries(hair).flatMap(([name, top]) => [
				[name, { hat: onion(top) }] as const,
				...smells.map(([one, smell]) => [`${name}_${one}`, { hat: onion(top, smell) }] as const),
			]),
		]);
	};
	/** A pod as broad as a wardrobe, open like a jacket over three peas: the top one is his head. One hand bars the way. */
	const guard = (weeps = false) =>
		picture(
			`doorman in a pod${weeps ? " who weeps" : ""}`,
			340,
			440,
			() =>
				littleLeg(
					[
						[164, 340],
						[156, 370],
						[156, 404],
					],
					{ color: "#4c7f33", thick: 15, shoe: "#3a3340" },
				) +
				littleLeg(
					[
						[220, 340],
						[228, 370],
						[228, 404],
					],
					{ color: "#4c7f33", thick: 15, shoe: "#3a3340", toe: 1 },
				) +
				littleArm(
					[
						[262, 196],
						[346, 232],
						[300, 268],
					],
					{ color: "#4c7f33", thick: 14 },
				) +
				// The shell, with its stalk.
				shape(
					"M190 34Q196 14 216 2L230 12Q214 24 210 42Q292 96 284 220Q276 330 198 376Q190 381 182 376Q104 330 98 220Q92 96 172 44z",
					"#69ab48",
				) +
				shape("M192 66Q256 130 250 222Q244 306 190 350Q136 306 132 222Q126 130 192 66z", "#2c6532") +
				line("M118 150Q108 220 134 288", "#a5d77c", 8) +
				disc(191, 310, 33, "#83c04e") +
				disc(181, 300, 9, "#bfe58a") +
				disc(191, 244, 46, "#8fcb57") +
				disc(176, 228, 12, "#c7ea92") +
				disc(191, 150, 60, "#9ad660") +
				disc(156, 172, 9, "#c7ea92") +
				shape("M191 212L156 194Q150 214 156 234zM191 212L226 194Q232 214 226 234z", "#2b2630") +
				box(183, 204, 16, 18, "#4a4254", 5) +
				hang(icon("sunglasses", 108), 188, 142) +
				line(weeps ? "M168 190Q190 172 212 190" : "M172 188Q192 176 208 184", "#2f5a2a", 7) +
				hang(icon("billed-cap", 132), 196, 88) +
				(weeps ? hang(icon("droplet", 46), 156, 182) + hang(icon("droplet", 46), 226, 184) : "") +
				littleArm(
					[
						[118, 206],
						[62, 206],
						[52, 124],
					],
					{ color: "#5f9a3f", thick: 14, grasp: "open", thumb: -1 },
				),
		);
	/** It has wept for a while: two streams run down the path. */
	const tears = drawing(
		"pool of tears",
		430,
		150,
		() =>
			shape(
				"M18 62Q10 30 90 24Q180 4 280 20Q400 22 410 60Q420 84 372 92Q340 96 350 112Q352 132 318 130Q288 128 286 108Q262 98 214 104Q176 108 170 124Q158 146 124 140Q98 134 106 112Q100 98 66 94Q24 90 18 62z",
				"#5fb2dc",
			) +
			shape(
				"M26 58Q22 34 92 28Q180 10 278 25Q392 28 402 56Q404 74 364 84Q330 90 334 108Q326 122 304 114Q300 98 270 94Q214 92 176 100Q158 106 156 120Q136 132 118 120Q116 98 74 88Q30 82 26 58z",
				"#9fdcf5",
			) +
			line(
				"M330 46Q362 48 372 60M346 40Q352 40 356 42M60 60Q70 74 96 78M130 122Q138 122 142 114",
				"#f2fcff",
				6,
			),
	);
	/** All that it lacks: what hands and feet go into, too. */
	const outfit = picture(
		"tunic with gloves and shoes",
		210,
		220,
		() =>
			([-1, 1] as const)
				.map((side) => {
					const x = (away: number) => 105 + side * away;
					return (
						littleLeg(
							[
								[x(20), 130],
								[x(24), 160],
								[x(26), 192],
							],
							{ color: "#4a5066", thick: 15, shoe: "#3a3340", toe: side },
						) +
						line(`M${x(20)} 130L${x(25)} 180`, "#4a5066", 30) +
						littleArm(
							[
								[x(40), 50],
								[x(66), 62],
								[x(78), 112],
							],
							{ color: "#f1e3d6", thick: 14, grasp: "open", thumb: side === 1 ? -1 : 1 },
						) +
						line(`M${x(40)} 44L${x(64)} 66L${x(74)} 98`, "#f1e3d6", 28)
					);
				})
				.join("") + hang(garment({ clothes: "tunic", top: "white" }), 105, 96, 0.86),
	);
	const gourd = picture(
		"gourd",
		150,
		190,
		() => disc(75, 60, 44, "#8fc052") + disc(75, 128, 60, "#8fc052") + box(68, 0, 14, 24, "#6b4a2c", 5),
	);
	/** A peeled one, from the neck to the knees. */
	const banana = picture(
		"banana costume",
		240,
		230,
		() =>
			shape("M66 30Q52 150 104 222H136Q188 150 174 30z", "#ffd23f") +
			line("M120 60V210M88 70Q84 140 112 206M152 70Q156 140 128 206", "#eeb41f", 6) +
			box(104, 212, 32, 18, "#7a5230", 6) +
			shape("M60 20H180L166 66H74z", "#fff6d8") +
			shape("M74 22Q8 30 6 118Q48 108 92 40z", "#fff0b8") +
			shape("M74 16Q2 18 4 112Q26 60 92 34z", "#ffd23f") +
			shape("M166 22Q232 30 234 118Q192 108 148 40z", "#fff0b8") +
			shape("M166 16Q238 18 236 112Q214 60 148 34z", "#ffd23f"),
	);
	/** Long blades below a belt of blossoms, as worn in the tropics. */
	const grass =
		times(11, (i) => {
			const [top, foot] = [-50 + i * 10, -76 + i * 15.2];
			return shape(
				`M${top - 7} 0H${top + 7}L${foot + 8} ${84 + (i % 3) * 8}L${foot} ${96 + (i % 3) * 8}L${foot - 8} ${82 + (i % 3) * 8}z`,
				i % 2 ? "#6cbf4f" : "#4f9f45",
			);
		}) +
		box(-60, -8, 120, 16, "#3f8a3f", 8) +
		times(
			5,
			(i) => disc(-44 + i * 22, 0, 11, i % 2 ? "#ff8fae" : "#fff0f4") + disc(-44 + i * 22, 0, 4, "#ffcf4a"),
		);
	const skirt = picture("grass skirt", 180, 130, () => at(90, 14, grass));
	const tropical = picture("banana in a grass skirt", 240, 260, () => markup(banana) + at(120, 146, grass));
	const gate = { style: "plain", width: 250, height: 410, color: "#4f9fa8" } as const;
	const guest = (what: IconName, x: number) => thing(what, face(what)).at(x, -100).scaled(0.54);

	/** They shine for the guests. */
	const BULBS = picture(
		"string of party bulbs",
		520,
		90,
		() =>
			line("M0 8Q130 76 260 30T520 14", "#7a4a3a", 5) +
			[
				[48, 32, "#ffd23e"],
				[112, 56, "#ff6f7d"],
				[180, 58, "#7fd070"],
				[248, 40, "#6cc4f5"],
				[316, 30, "#ffd23e"],
				[386, 40, "#ff6f7d"],
				[456, 42, "#7fd070"],
			]
				.map(
					([x, y, color]) =>
						disc(Number(x), Number(y) + 8, 15, `${color}`) + disc(Number(x) - 4, Number(y) + 3, 4, "#ffffff"),
				)
				.join(""),
	);

	return {
		row: {
			configId: 4092,
			levelName: "水果派对",
			title: "洋葱想参加水果派对！\n打扮成水果，骗过豌豆保安",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...selectScene(Level4092, {
			place: houseFront({ only: ["path"], time: "dusk", width: 1250 }),
			things: (acts) => [
				// Fruit comes in by itself.
				thing("", icon("watermelon", 150)).at(505, -200),
				thing("", icon("pineapple", 170)).at(585, -180),
				thing("front", brickWall({ width: 520, height: 560, color: "#ffd2b0", joint: "#f5bd95" })).at(
					190,
					130,
				),
				thing("door2", door({ ...gate, open: true })).at(175, 60),
				group(
					"party",
					guest("eggplant", 0).at(0, -20),
					guest("potato", -56),
					guest("tomato", 56),
					thing("ball", icon("mirror-ball", 80)).at(0, 170),
				)
					.at(180, 20)
					.hidden(),
				thing("door1", door(gate)).at(175, 60),
				thing("", BULBS).at(180, 432),
				// Between him and the door.
				thing("notes", icon("musical-notes", 92)).at(-22, 240).turned(-8),
				thing("", icon("musical-note", 62)).at(342, 236),
				thing("banner", signboard({ style: "plaque", width: 330, height: 92 }))
					.at(180, 330)
					.holding(words("水果派对", 48, [290, 60], 0xffffff, "text")),
				nearer(
					animal(
						"wandou",
						guard(),
						{},
						{ idle_lose: cry(), salutes: greet() },
						{ weeps: { what: guard(true) } },
					)
						.at(190, -226)
						.scaled(1.16),
					1.02,
				),
				thing("", unlit(tears)).at(-146, -424).scaled(1.05),
				nearer(
					animal(
						"js",
						onGround("weeps"),
						{},
						{ idle: cry(), idle4092_2: adore(), "4092_3": vanish({ length: 0.8 }) },
						{ glad: { what: onGround("smiles") } },
					)
						.at(-158, -406)
						.scaled(2.2),
					1.12,
				),
				person(
					"ss",
					"man-bald",
					{ skin: "light", clothes: "tunic", top: "white", animal: "onion", hat: onion() },
					{ ...acts("ss"), idle2: shock(), caught: cry({ look: { hat: overHead(onionHead("weeps")) } }) },
					{
						...heads(),
						claws: { holds: icon("poultry-leg", 130) },
						fruit: { holds: icon("grapes", 130) },
						spinach: { holds: spinach() },
						red: { top: "red" },
						milk: { top: "yellow" },
						orange: { top: "orange" },
						gourd: { wears: gourd },
						melon: { wears: icon("watermelon", 190) },
						banana: { wears: banana },
						skirt: { wears: tropical },
					},
				)
					.at(-176, -226)
					.scaled(1.16)
					.hidden(),
			],
			speaker: "ss",
			questions: [
				{
					hint: "给洋葱看看派对的传单",
					found: { look: icon("page-facing-up", 130), at: [170, -400], onto: "js" },
				},
				{
					hint: "它没手没脚：手套、鞋子连衣服，一起给它",
					found: { look: outfit, at: [170, -400], onto: "js" },
				},
				{
					hint: "洋葱味太冲，先换个味道",
					asks: "我一身洋葱味，怎么办？",
					choices: [
						{ look: "lotion-bottle", says: "喷喷香！谁还会为我流泪？" },
						{ look: "garlic", says: "大蒜配洋葱……能去烧烤摊了。" },
						{ look: "cheese-wedge", says: "臭上加臭，苍蝇都戴口罩。" },
					],
				},
				{
					hint: "什么水果头发最好看？",
					asks: "水果头上，都长着什么？",
					choices: [
						{ look: leeks(), says: "大葱是我表弟，一看就是菜！" },
						{ look: "hot-pepper", says: "头顶冒火！我是火锅吗？" },
						{ look: leafy, says: "菠萝头！今年最流行。" },
					],
				},
				{
					hint: "去做客，手里该拿什么？",
					asks: "去做客，手里拿点什么？",
					choices: [
						{ look: "poultry-leg", says: "拿着鸡腿？水果不啃这个吧。" },
						{ look: "grapes", says: "带串葡萄……算不算带亲戚？" },
						{ look: spinach(), says: "菠菜：别拉我，我也是菜！" },
					],
				},
				{
					hint: "三杯里，只有一杯是水果做的",
					asks: "这身衣服一看就是洋葱皮。换个色！",
					choices: [
						{ look: "tomato", says: "红了！番茄到底算不算水果？" },
						{
							look: combined(icon("glass-of-milk", 130), [icon("banana", 66), 34, 36]),
							says: "奶黄奶黄的，甜到心里！",
						},
						{ look: "carrot", says: "橙色……兔子在看我。" },
					],
				},
				{
					hint: "三件衣服，只有一件是真水果，还穿得下",
					asks: "门好窄！穿哪身水果钻进去？",
					choices: [
						{ look: gourd, says: "葫芦？葫芦是菜啊！" },
						{ look: "watermelon", says: "太圆了……我卡在门口了！" },
						{ look: "banana", says: "香蕉装！剥开也是我。" },
					],
				},
				{ hint: "系上草裙，进门！", found: { look: skirt, at: [20, -300], onto: "ss" } },
			],
			voices: { js: "boy", ss: "boy", wandou: "man", party: "girl", potato: "boy" },
			lines: {
				1: ["js", "水果派对……从来不请我。"],
				2: ["wandou", "洋葱不许进！你一来，大家都哭。"],
				3: ["js", "今晚有舞会！我也想去！"],
				4: ["ss", "有手有脚了！现在，变成水果！"],
				410: ["wandou", "哪种水果有蒜味？"],
				411: ["wandou", "哪种水果这么臭？"],
				412: ["wandou", "头上怎么长了大葱？"],
				413: ["wandou", "头上怎么长了辣椒？"],
				415: ["wandou", "水果啃鸡腿？"],
				417: ["wandou", "怎么还带着菠菜？"],
				418: ["wandou", "红成这样，是番茄吧？"],
				420: ["wandou", "橙成这样，是胡萝卜吧？"],
				10: ["wandou", "站住！……呜……我一流泪就知道是你！"],
				11: ["party", "欢迎！你是……新来的香蕉菠萝？"],
				13: ["ss", "您好，我是热带来的。"],
				15: ["potato", "嘘！其实……我是土豆。"],
				16: ["ss", "这派对，一个水果都没有？！"],
				12: effect("sigh", "4092_12"),
				14: effect("cheer", "4092_14"),
			},
		}),
	};
});
