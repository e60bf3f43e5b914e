import type { Picture } from "../../engine";
import type { Direction } from "../../game/scripts/utils/Tools";
import { Level4068 } from "../../game/subLevelCode4/Level4068";
import { breathe, eat, type Face, type HeadName, type Look, posing } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { crate, dais, signboard } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

type Worn = readonly [
	place: readonly [number, number],
	who: number,
	look: IconName,
	size: number,
	hint: string,
	says: string,
];

export default level(Level4068, () => {
	/** Each has another way to look as if there were nothing. */
	const PEOPLE: readonly (readonly [head: HeadName, look: Look, x: number, y: number, face: Face])[] = [
		["woman", { clothes: "frock", top: "purple" }, -246, 62, "friendly"],
		["man-beard", { clothes: "shirt", top: "green" }, 6, 44, "sly"],
		["old-woman", { clothes: "robe", top: "teal" }, 244, 62, "startled"],
		["man-bald", { clothes: "tshirt", top: "orange" }, -264, -340, "sly"],
		["woman-blonde-hair", { clothes: "suit", top: "navy" }, 0, -580, "fearful"],
		["boy", { clothes: "overalls", top: "sky" }, 262, -340, "shy"],
	];
	/** Who stands on the step is farther off; the hats in front leave his face free. */
	const sizeOf = (who: number) => (who < 3 ? 0.84 : who === 4 ? 1.42 : 0.82);
	/** Where something hangs on them: name, place, who has it, picture, size, what he says. */
	const HEAD = [0, 425] as const,
		LEFT = [-70, 272] as const,
		/** Whoever looks aside has his ears elsewhere. */
		ASIDE = [-88, 272] as const,
		BEHIND = [52, 272] as const,
		RIGHT = [70, 272] as const,
		/** His head is larger than theirs. */
		BOYS_EAR = [-86, 276] as const,
		CHEST = [0, 165] as const,
		BROOCH = [28, 206] as const,
		COLLAR = [0, 232] as const,
		HAND = [98, 104] as const,
		OTHER = [-98, 104] as const,
		MOUTH = [0, 286] as const;
	const EARS: readonly (readonly [number, number])[] = [LEFT, ASIDE, RIGHT, BEHIND, BOYS_EAR];
	const WORN: Readonly<Record<string, Worn>> = {
		dangao: [HEAD, 0, "shortcake", 110, "帽子上怎么有草莓？", "这是帽子！……奶油的帽子。"],
		baozi_l: [LEFT, 0, "dumpling", 84, "紫裙子的耳环冒热气", "耳环烫？当然烫，刚出笼。"],
		baozi_r: [RIGHT, 0, "dumpling", 84, "另一只耳环也冒热气", "一对呢，你拿一只不好看。"],
		tangguo: [BROOCH, 0, "candy", 66, "胸针好甜", "胸针！别舔，那是我的胸针！"],
		naicha: [HAND, 0, "bubble-tea", 90, "紫裙子的手提包里装着什么？", "包里是手电筒……插着吸管的手电筒。"],
		pisa: [HEAD, 1, "pizza", 110, "大胡子的帽子，往上掀", "帽子里的帽子……芝士馅的。"],
		tianquan: [ASIDE, 1, "doughnut", 80, "大胡子的耳朵上", "我从小戴这种耳钉。"],
		niujiao: [COLLAR, 1, "croissant", 88, "大胡子的领结", "领结！法国的！掉渣的！"],
		xianglian: [HAND, 1, "grapes", 90, "大胡子拿报纸挡着什么？往右推", "佛珠，紫水晶的。……好吧，葡萄。"],
		regou: [OTHER, 1, "hot-dog", 96, "他的钱包夹着什么？", "钱包里夹的……不是钱。"],
		baomihua: [HEAD, 2, "popcorn", 110, "奶奶的头发会爆？", "我刚烫的头发！爆米花式。"],
		putao: [ASIDE, 2, "strawberry", 80, "奶奶的左耳", "红宝石！……有籽的红宝石。"],
		yingtao: [BEHIND, 2, "cherries", 80, "奶奶的右耳", "这对耳坠是我外婆种的。"],
		bingqilin: [HAND, 2, "soft-ice-cream", 96, "话筒在滴水", "话筒！快采访我，要化了！"],
		mianbao: [OTHER, 2, "baguette-bread", 100, "拐杖能吃吗？", "拐杖你也没收？……掰我一半。"],
		danta: [HEAD, 3, "pancakes", 110, "光头叔叔的帽子一层一层", "千层帽。别淋糖浆！"],
		binggan_l: [LEFT, 3, "cookie", 78, "光头叔叔的左耳", "助听器！巧克力味的！"],
		binggan_r: [RIGHT, 3, "cookie", 78, "光头叔叔的右耳", "听不见了听不见了！"],
		shousi: [MOUTH, 3, "sushi", 76, "光头叔叔为什么戴口罩？", "唔……这是我的舌头！"],
		yumi: [HEAD, 3, "ear-of-corn", 96, "千层帽下面，还有一顶", "玉米帽。别再掀了！"],
		hanbao: [HEAD, 4, "hamburger", 110, "金头发上面压着什么", "发髻！夹牛肉的那种！"],
		jitui: [[52, 100], 4, "poultry-leg", 90, "金头发的大衣，右边往右拉", "扇子。你闻，还有风味。"],
		xiangjiao: [[-52, 100], 4, "banana", 90, "金头发的大衣，左边往左拉", "电话！喂，猴子吗？"],
		bangbangtang: [RIGHT, 4, "lollipop", 88, "发卡一圈一圈的", "发卡！转圈圈的发卡！"],
		lachang: [[0, 190], 4, "bacon", 84, "大衣两边都拉开", "围巾……五花的。"],
		jiaozi: [CHEST, 5, "rice-cracker", 84, "小男孩的绷带，先剪开，再揭左边", "医生说，这是米饼夹板。"],
		fantuan: [HAND, 5, "rice-ball", 90, "剪开绷带，再揭右边", "这是我肿起来的手！"],
		qiaokeli: [HEAD, 5, "chocolate-bar", 100, "小男孩的帽子会化", "安全帽！要化了！"],
		jidan: [BOYS_EAR, 5, "egg", 78, "小男孩的耳机是白的", "耳机！会孵小鸡的。"],
	};

	/** All look at who has caught them, but for him who knows nothing. */
	const GLANCES = ["down left", "left", "down left", "right", "down left", "left"] as const;

	/** Upright, so that everything sits where one would wear it, and each with his hands elsewhere. */
	const HANDS = [
		{ handL: [70, 44], handR: [98, 16], lean: 4 },
		{ handL: [98, 16], handR: [98, 16], legR: 10 },
		{ handL: [98, 16], handR: [98, 16], lean: -3 },
		{ handL: [22, 52], handR: [22, 58], lean: 5 },
		{ handL: [50, 20], handR: [50, 20] },
		{ handL: [77, 3], handR: [88, 38], lean: 1 },
	] as const;
	const crowd = () =>
		PEOPLE.map(([head, look, x, y, face], i) =>
			person(`ren${i}`, head, look, {
				idle: posing(HANDS[i], { face, watches: GLANCES[i], carries: i === 4 }),
				starves: breathe({ face: "tearful" }),
			})
				.at(x, y)
				.scaled(sizeOf(i)),
		);
	/** On a golden hook, as one wears it in the ear. */
	const earring = (look: IconName) =>
		picture(
			`earring ${look}`,
			66,
			92,
			() => line("M33 34V22q0 -7 5 -6t1 8", "#e0a32e", 4) + hang(icon(look, 62), 33, 56),
		);

	/** She holds it closed herself, with the collar turned up. */
	const coat = (side: 1 | -1) =>
		picture(`half a coat ${side}`, 190, 230, () =>
			at(
				95,
				8,
				`<g transform="scale(${side} 1)">` +
					shape("M-54 20L-28 -4Q30 0 44 40L48 214Q0 226 -54 216z", "#d9a766") +
					shape("M14 70L40 110L48 214Q30 220 10 220z", "#bd8b4c") +
					shape("M-54 30V216L-42 217V30z", "#bd8b4c") +
					disc(-28, 138, 8, "#7a5326") +
					disc(-28, 178, 8, "#7a5326") +
					line("M2 178L34 172", "#a87a40", 7) +
					// The collar stands up to her ears, and the lapel falls from it.
					shape("M-54 92L-52 26L-40 -6Q-18 -8 -2 14L8 30L-6 36L2 48L-40 96z", "#a87a40") +
					shape("M-54 88L-50 26L-38 -6Q-18 -8 -4 14L4 28L-10 34L-4 46L-42 90z", "#ecc384") +
					line("M18 28L54 106L-16 92", "#a87a40", 50) +
					line("M18 26L54 102L-14 88", "#e2b474", 41) +
					line("M52 84L40 100M62 112L42 108", "#bd8b4c", 5) +
					line("M-8 68L-14 108", "#bd8b4c", 9) +
					shape("M-14 70Q-34 64 -46 74Q-54 86 -44 100Q-32 110 -18 104z", "#ffd9b8") +
					line("M-46 82H-32M-47 92H-32", "#dca27c", 3.5) +
					"</g>",
			),
		);
	/** Inside, it is a shop, with a pocket for each thing: she holds it open by its edges. */
	const lining = picture("lining of an open coat", 270, 226, () =>
		[-1, 1]
			.map((side) =>
				at(
					135,
					0,
					`<g transform="scale(${side} 1)">` +
						line("M62 34L104 92L102 116", "#a87a40", 42) +
						line("M62 32L104 90L102 114", "#e2b474", 34) +
						shape("M24 6L72 16Q104 100 104 210Q70 226 36 216Q32 120 24 6z", "#d9a766") +
						shape("M30 18L66 24Q95 104 95 202Q68 214 43 206Q40 120 30 18z", "#2f8f8c") +
						line("M48 34Q62 110 60 202M62 40Q80 110 79 202", "#4fb0aa", 4) +
						shape("M41 136H94L95 202Q68 212 43 204z", "#23706e") +
						line("M41 136H94", "#8fd0c8", 5) +
						line("M110 102H94M111 111H93M110 120H94", "#dca27c", 11) +
						line("M110 102H94M111 111H93M110 120H94", "#ffd9b8", 8) +
						"</g>",
				),
			)
			.join(""),
	);
	/** She says that she has nothing on her, and her hem says something else. */
	const kernels = picture("popcorn from under the coat", 420, 190, () =>
		[
			[112, 30],
			[304, 44],
			[86, 84],
			[338, 96],
			[58, 138],
			[128, 162],
			[284, 168],
			[366, 150],
			[24, 168],
		]
			.map(
				([x, y]) =>
					disc(x - 9, y + 3, 11, "#ffe9a8") +
					disc(x + 9, y + 4, 11, "#fff6d8") +
					disc(x, y - 7, 12, "#fffbea") +
					disc(x, y + 4, 5, "#e8a93c"),
			)
			.join(""),
	);
	const mask = picture(
		"mouth mask",
		130,
		64,
		() =>
			line("M4 10L30 20M126 10L100 20M4 50L30 44M126 50L100 44", "#d5dbe6", 5) +
			box(24, 4, 82, 56, "#bfe6ee", 20),
	);
	/** Somebody in uniform shines a torch at them. */
	const torch = picture("torch in a gloved hand", 400, 330, () =>
		at(
			20,
			310,
			shape("M-70 -58H120V62H-70z", "#7f1f2c") +
				shape("M-70 -58H120V-20H-70z", "#a82c3a") +
				box(104, -64, 34, 132, "#f0b93e", 8) +
				box(104, -64, 12, 132, "#ffe08a", 6) +
				disc(74, 30, 10, "#f0b93e") +
				disc(34, 30, 10, "#f0b93e") +
				box(130, -28, 170, 52, "#343a52", 12) +
				box(130, -22, 170, 12, "#6a7290", 6) +
				shape("M290 -30L336 -56H366V52H336L290 26z", "#4a5170") +
				oval(366, -2, 14, 54, "#fff6c8") +
				// A white glove, whose fingers lie round it.
				shape("M132 -40Q160 -60 214 -50Q236 -44 232 -10V20Q226 48 196 48H132z", "#f4f5fa") +
				line("M168 -26Q212 -34 226 -22M168 -2Q214 -8 230 0M168 22Q210 20 226 24", "#c9cddd", 6),
			1,
			-42,
		),
	);
	const beam = picture("light of the torch", 760, 1100, () =>
		faint(0.42, shape("M214 846L286 908L760 620V40L470 0z", "#ffe3a0")),
	);

	/** What they see in the end: a film about food, and who has all of theirs. */
	const hall = () =>
		group(
			"hall",
			thing(
				"",
				picture("dark hall", 1300, 1700, () => box(0, 0, 1300, 1700, "#2b2140")),
			),
			thing(
				"",
				picture(
					"film",
					530,
					330,
					() => box(0, 0, 530, 330, "#5b4a80", 14) + box(12, 12, 506, 306, "#fff3d8", 8),
				),
			).at(-95, 370),
			thing("", icon("pot-of-food", 210)).at(-215, 360),
			thing("", icon("poultry-leg", 190)).at(-10, 350),
			thing("", icon("hot-springs", 90)).at(-110, 465),
			person(
				"jianpiao",
				"man-curly-hair",
				{ clothes: "uniform", top: "red", build: "fat" },
				{ idle: eat({ thing: icon("popcorn", 130) }) },
			)
				.at(272, 60)
				.scaled(0.95),
			(["hamburger", "doughnut", "pizza", "baguette-bread", "hot-dog"] as const).map((look, i) =>
				thing("", icon(look, 90)).at(180 + i * 45, 130 + (i % 2) * 34),
			),
		).hidden();

	/** Wound round him from the chest to the hips. */
	const bandages = picture(
		"bandages",
		220,
		190,
		() =>
			shape("M40 10Q80 -2 122 10Q140 60 134 186Q80 194 28 186Q22 60 40 10z", "#eef1f6") +
			times(6, (i) =>
				line(`M${32 - (i % 2) * 3} ${28 + i * 28}Q80 ${52 + i * 26} ${134} ${16 + i * 30}`, "#c3cad8", 5),
			) +
			// The arm is in a sling of its own, as thick as a pillow.
			line("M116 46Q176 60 168 128", "#ffffff", 74) +
			line("M116 46Q176 60 168 128", "#f7f9fc", 60) +
			line("M98 66L140 26M126 96L182 44M134 116L204 84M132 138L206 124", "#c3cad8", 5) +
			[146, 164, 182].map((x) => line(`M${x} 160v12`, "#ffdcbf", 15)).join(""),
	);

	/** What hangs over the snacks: where, on whom, its look, and how it comes off. */
	const COVERS: Readonly<
		Record<
			string,
			readonly [place: readonly [number, number], who: number, look: Picture, by: "tap" | Direction]
		>
	> = {
		shoutibao: [HAND, 0, icon("handbag", 120), "tap"],
		maozi: [HEAD, 1, icon("top-hat", 140), "up"],
		baozhi: [HAND, 1, icon("newspaper", 120), "right"],
		kouzhao: [MOUTH, 3, mask, "tap"],
		dayi_l: [[-52, 130], 4, coat(-1), "left"],
		dayi_r: [[52, 130], 4, coat(1), "right"],
		sha_l: [CHEST, 5, icon("adhesive-bandage", 110), "tap"],
		sha_r: [HAND, 5, icon("adhesive-bandage", 110), "tap"],
	};

	return {
		row: {
			configId: 4068,
			levelName: "电影院不许带吃的",
			title: "他们把零食穿在身上！\n点出29样",
			time: 180,
			tipType: "E",
			isAi: 1,
		},
		card: { at: [0, -70], width: 640 },
		...itemScene(Level4068, {
			place: waitingHall({ only: [], wall: "#bcc5e2", floor: "#b98a78", time: "day", ownLamp: true }),
			things: (_, people = crowd()) => [
				thing("beam", beam).at(0, 0),
				thing("", signboard({ width: 520, height: 76, style: "plaque" })).at(0, 500),
				words("入场请勿携带零食", 44, [480, 60], "#ffffff").at(0, 502),
				// The second row stands on a step.
				thing("", dais({ width: 1100, height: 230, color: "#7480b4" })).at(0, -20),
				hall(),
				people,
				thing("kernels", kernels).at(0, -440),
				thing("lining", lining)
					.at(0, -580 + 128 * sizeOf(4))
					.scaled(sizeOf(4)),
				Object.entries(WORN).map(([name, [place, who, look, size]]) =>
					thing(name, EARS.some((ear) => ear === place) ? earring(look) : icon(look, size))
						.at(PEOPLE[who][2] + place[0] * sizeOf(who), PEOPLE[who][3] + place[1] * sizeOf(who))
						.scaled(sizeOf(who)),
				),
				Object.entries(COVERS).map(([name, [[dx, dy], who, look]]) =>
					thing(name, look)
						.at(PEOPLE[who][2] + dx * sizeOf(who), PEOPLE[who][3] + dy * sizeOf(who))
						.scaled(sizeOf(who)),
				),
				// Their fingers lie around what hangs there.
				people.slice(0, 3).flatMap((one) => fingersOver(one)),
				// What is taken from them goes in here.
				thing("crate", crate({ width: 150, height: 80, open: true })).at(128, -490),
				thing("bengdai", bandages).at(282, -224).scaled(sizeOf(5)),
				thing("torch", shining(torch, { ...LAMPLIGHT, reach: 1500, from: 0.2 })).at(-262, -424),
			],
			items: {
				...Object.fromEntries(
					Object.entries(WORN).map(([name, [, who, , , hint, says]]) => [
						name,
						{ by: "tap" as const, hint, says: [[`ren${who}`, says]] as const },
					]),
				),
				...Object.fromEntries(Object.entries(COVERS).map(([name, [, , , by]]) => [name, { by }])),
				jiandao: { look: "scissors", at: [128, -460], onto: "bengdai" },
			},
			voices: {
				jianpiao: "man",
				ren0: "woman",
				ren1: "man",
				ren2: "oldWoman",
				ren3: "man",
				ren4: "woman",
				ren5: "boy",
			},
			lines: {
				1: ["ren5", "吃的？没带没带！"],
				40: ["ren0", "都没收了……那电影演什么？"],
				41: ["ren5", "《舌尖上的大餐》……"],
				42: ["jianpiao", "嗝！……请保持安静。"],
			},
		}),
	};
});
