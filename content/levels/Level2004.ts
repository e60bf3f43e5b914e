import { Level2004 } from "../../game/subLevelCode2/Level2004";
import { byHandle } from "../kit/byHandle";
import { cheer, dance, eat, hit, hop, keeping, laugh, motion, nod, posing, watching } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { oldStreet } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { board, carpet, rock } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level2004, () => {
	/** As a bank has them: seen a little from above and from the left, stamped, and so bright that it sparkles. */
	const goldBar = picture(
		"gold bar",
		150,
		92,
		() =>
			shape("M40 14H126L108 38H18z", "#fff0a0") +
			shape("M18 38H108L120 86H4z", "#f6b91f") +
			shape("M108 38L126 14L146 58L120 86z", "#c4800f") +
			shape("M34 50H94L98 74H28z", "#ffd755") +
			disc(63, 62, 8, "#c4800f") +
			shape("M122 2Q125 15 138 18Q125 21 122 34Q119 21 106 18Q119 15 122 2z", "#ffffff"),
	);

	/** For what people throw: a seed, or many coins. */
	const bowl = (width: number, color: string, gifts = 0) =>
		picture(
			`bowl ${width} ${gifts}`,
			width,
			120,
			() =>
				times(gifts, (i) =>
					gifts > 1
						? hang(icon("coin", 44), width * (0.2 + (i % 5) * 0.15), 66 - Math.floor(i / 5) * 20)
						: oval(width / 2, 60, 6, 10, "#3b2a20"),
				) +
				shape(
					`M0 66H${width}Q${width * 0.9} 120 ${width * 0.62} 120H${width * 0.38}Q${width * 0.1} 120 0 66z`,
					color,
				) +
				(gifts
					? line(`M4 70H${width - 4}`, "#ffdf7a", 8)
					: oval(width / 2, 67, width / 2 - 2, 11, "#5b3d28") + line("M30 78L40 92L34 104", "#6f553f", 3)),
		);

	/** One lies on two others, and all are seen a little from above. */
	const bricks = picture("three bricks", 150, 96, () => {
		const brick = (x: number, y: number) =>
			at(
				x,
				y,
				shape("M12 0H72L64 14H0z", "#e08a62") +
					box(0, 14, 64, 28, "#c05f3f", 3) +
					shape("M64 14L72 0V27L64 42z", "#8f4029"),
			);
		return faint(0.3, oval(76, 88, 74, 8, "#3b2a20")) + brick(4, 46) + brick(74, 46) + brick(36, 6);
	});

	const crutch = byHandle(
		picture(
			"crutch",
			110,
			250,
			() =>
				line("M55 242V20", "#8a5430", 15) +
				line("M51 238V24", "#b9773f", 5) +
				line("M14 14H96", "#b9773f", 22),
		),
		0,
		-0.42,
	);
	/** What he can't do yet: all their bowls are on his head. He goes on, whatever he has on his nose. */
	const bowlsUp = (more?: IconName) =>
		drawing(`bowls on a head ${more ?? ""}`, 280, 560, () =>
			[
				times(5, (i) =>
					at(
						140 + [0, 9, -8, 14, 40][i]!,
						277 - i * 38,
						shape(
							"M-62 -25H62Q58 16 25 19H-25Q-58 16 -62 -25z",
							["#e8604c", "#fff6e0", "#3f8fd8", "#f2b84a", "#58b368"][i]!,
						) +
							oval(0, -25, 62, 9, "#fff0d8") +
							line("M-48 -4Q0 7 48 -4", "#ffffff88", 6),
						1,
						[-3, 5, -9, 9, 22][i],
					),
				),
				more ? hang(icon(more, 110), 140, 380) : "",
			].join(""),
		);
	/** It all sways, and he with it. */
	const balances = motion(2.2, { face: "alarmed" }, (share) => ({
		handL: [106, 96],
		handR: [122, 300 + 14 * Math.sin(2 * Math.PI * share)],
		legR: 30,
		lean: 4 + 4 * Math.sin(2 * Math.PI * share),
		head: -9 - 3 * Math.sin(2 * Math.PI * share),
	}));
	/** Some of them have come down already. */
	const shards = picture(
		"shards",
		150,
		56,
		() =>
			faint(0.25, oval(75, 46, 72, 9, "#3b2a20")) +
			shape("M6 44L20 14L52 20L46 46z", "#3f8fd8") +
			shape("M58 50L74 24L98 36L90 52z", "#fff6e0") +
			shape("M104 46L112 18L144 30L140 48z", "#e8604c"),
	);

	/** A poor stage: a few planks on the ground. */
	const planks = picture(
		"planks",
		720,
		60,
		() =>
			shape("M30 0H690L720 60H0z", "#a9713f") +
			line("M20 20H700M10 40H710", "#7f5230", 4) +
			line("M210 0L196 20M470 20L474 40M330 40L326 60", "#7f5230", 4),
	);

	/** Both hands at what she has on her head. */
	const LIFTS = { handL: [84, 340], handR: [84, 340] } as const;

	return {
		row: {
			configId: 2004,
			levelName: "街头卖艺",
			title: "一家人卖艺没人看！\n用金币打扮全家，奶奶压轴",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [20, 240], width: 720 },
		...itemScene(Level2004, {
			place: oldStreet({ freeCorners: true }),
			things: () => [
				group(
					"guan_zhong",
					person("", "man-curly-hair", { top: "teal" }, { idle: cheer() }).at(-306, -172).scaled(0.6),
					person("", "woman-blonde-hair", { top: "orange", hair: "brown" }, { idle: laugh() })
						.at(-186, -152)
						.scaled(0.56),
					person("", "woman", { top: "mint" }, { idle: cheer() }).at(188, -152).scaled(0.56),
					person("", "man-bald", { top: "green" }, { idle: laugh() }).at(306, -172).scaled(0.6),
				).hidden(),
				improves("ban", planks, carpet({ width: 730, height: 110, color: "#e8505b" })).at(0, -285),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{
						idle: posing(
							{ handL: [24, 160], handR: [70, 44], lean: -7, head: 4 },
							{ face: "scared", watches: "up left" },
						),
						idle2: dance(),
						idle3: cheer(),
						idle4: keeping(dance({ speed: 2, close: true }), { x: 16, lean: 0 }),
					},
					{
						wu_qun: { clothes: "gown", top: "red", trim: "gold" },
						mai: { holds: icon("microphone", 80), holdsIn: "left" },
					},
				)
					.at(270, -226)
					.scaled(1.02),
				person(
					"boy",
					"boy",
					{ clothes: "tshirt", top: "white", build: "small", holds: icon("hammer", 100) },
					{
						idle: posing(
							{ handL: [70, 44], handR: [92, 30], lean: -4, head: -5 },
							{ watches: "up right", face: "shocked" },
						),
						idle2: hit({ face: "happy" }),
						idle3: eat({ thing: icon("shortcake", 80) }),
					},
					{ xin_yi: { clothes: "robe", top: "gold", trim: "red" } },
				)
					.at(-292, -330)
					.scaled(1.06),
				on("boy", area("hammer", -232, -250, 80, 100), "handR"),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tunic", top: "orange", hat: bowlsUp(), holds: crutch, holdsIn: "left" },
					{
						idle: watching("up right", balances),
						idle2: keeping(nod({ speed: 2 }), { handR: [34, 92] }),
						idle3: keeping(dance({ speed: 1.6 }), { handR: [34, 92] }),
					},
					{
						mo_jing: { hat: bowlsUp("sunglasses") },
						ji_ta: { holds: icon("guitar", 150), holdsIn: "right" },
					},
				)
					.at(-20, -285)
					.scaled(1.32),
				on("ye_ye", area("yan_jing", -30, 130, 200, 180)),
				area("", 60, 330, 220, 260).inSight(),
				on("ye_ye", area("gun_zi", -160, -170, 110, 330), "handL"),
				thing("sui_pian", shards).at(-20, -312),
				person(
					"girl",
					"girl",
					{ clothes: "frock", top: "pink", build: "small" },
					{
						idle: posing(
							{ handL: [134, 262], handR: [120, 262], lean: 6, head: 6 },
							{ watches: "up left", face: "scared" },
						),
						idle2: dance(),
					},
					{ jin_zhuan: { hat: goldBar } },
				)
					.at(170, -350)
					.scaled(1.1),
				improves("wan", bowl(130, "#a98467"), bowl(150, "#f2b01e", 1), bowl(150, "#f2b01e", 12)).at(26, -392),
				improves(
					"shi_tou",
					rock({ width: 120, height: 84 }),
					icon("watermelon", 140),
					icon("birthday-cake", 150),
				).at(-160, -392),
				thing("zhuan", bricks).at(-300, -372),
				group(
					"jue_huo",
					person(
						"",
						"old-woman",
						{ clothes: "gown", top: "red", trim: "gold" },
						{
							idle: motion(1.2, { face: "happy" }, (share) => ({
								...LIFTS,
								lean: 2 * Math.sin(2 * Math.PI * share),
							})),
						},
					).at(0, -318),
					person("", "boy", { clothes: "robe", top: "gold", trim: "red", build: "small" }, { idle: cheer() })
						.at(-212, 80)
						.scaled(0.7),
					person(
						"ding_shang",
						"old-man",
						{
							clothes: "tunic",
							top: "orange",
							hat: overHead(icon("sunglasses", 110)),
							holds: icon("guitar", 150),
						},
						{ idle: dance({ speed: 1.6 }) },
					)
						.at(0, 80)
						.scaled(0.62),
					person(
						"",
						"girl",
						{ clothes: "frock", top: "pink", build: "small", hat: goldBar },
						{ idle: cheer() },
					)
						.at(212, 80)
						.scaled(0.7),
					thing("", board({ width: 560 })).at(0, 72),
				)
					.scaled(1.2)
					.hidden(),
				// He has seen enough.
				animal(
					"gou",
					"dog",
					{ size: 216, mirrored: true },
					{ idle: posing({ tilt: 5 }, { face: "calm" }), idle2: hop() },
				).at(200, -412),
			],
			tokens: tokens("coin", icon("coin", 92), 11),
			speaker: "ye_ye",
			items: {
				yan_jing: {
					onto: ["yan_jing", "ye_ye"],
					hint: "金币拖到爷爷脸上，治怯场",
					says: "戴上墨镜，看不见你们不鼓掌！",
				},
				gun_zi: { hint: "金币给爷爷的拐杖，让它出点声", says: "拐杖换吉他，走不动也能唱。" },
				shi_tou: {
					onto: ["shi_tou", "hammer"],
					hint: "金币给地上的石头，太硬了",
					says: [["boy", "胸口碎大……西瓜！能再甜一点吗？"]],
				},
				"shi_tou 2": { hint: "金币给地上的西瓜，还能更甜", says: [["boy", "碎蛋糕！今天谁过生日？都过！"]] },
				nai_nai: { hint: "金币给奶奶，先换条裙子", says: [["nai_nai", "五十年没转圈了……怎么停下来？"]] },
				boy: { hint: "金币给左边的男孩，换身练功服", says: [["boy", "新衣服！我感觉能打十个……五个。"]] },
				ban: { hint: "金币拖到爷爷脚下的木板，别绊着", says: [["nai_nai", "木板换红毯，走路都想挥手。"]] },
				"nai_nai 2": { hint: "再给奶奶一枚金币，她还想唱", says: [["nai_nai", "喂喂？隔壁县听得见吗？"]] },
				wan: { hint: "金币给地上的破碗，它漏钱", says: "碗换大了。谁放了一颗瓜子？" },
				zhuan: { says: [["boy", "金砖！砸了可惜……谁来顶着？"]] },
				"jin_zhuan>girl": {
					look: goldBar,
					at: [-284, -340],
					hint: "金币给左下角的红砖，再把金砖拖给女孩",
					says: [["girl", "头顶金砖！别人练功，我练财。"]],
				},
				"nai_nai 3": { hint: "最后一枚金币给奶奶，压轴！", says: [["nai_nai", "都让开！奶奶要放大招了！"]] },
			},
			voices: { ye_ye: "oldMan", ding_shang: "oldMan", boy: "boy", girl: "girl", nai_nai: "oldWoman" },
			lines: {
				1: ["ye_ye", "演了一天，观众只有一条狗。狗也走了。"],
				11: ["girl", "我头上只顶金砖，不收零钱！"],
				19: ["nai_nai", "金砖这么沉，谁的脑袋顶得住？"],
				20: ["nai_nai", "转完还想唱一段，就怕后排听不见！"],
				21: ["girl", "等等！我头上还空着呢！"],
				22: ["nai_nai", "你们都打扮好了，就剩我啦！"],
				14: ["nai_nai", "好菜最后上！先把他们打扮好。"],
				23: ["nai_nai", "踩着这破木板跳？先换块地毯！"],
				24: ["nai_nai", "收钱的碗还缺着口呢！先换它！"],
				16: ["ye_ye", "墨镜加吉他，我是巷口摇滚第一人！"],
				15: ["ding_shang", "整条街都来了！……谁扶我下去？"],
			},
		}),
	};
});
