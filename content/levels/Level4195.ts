import type { Picture } from "../../engine";
import { Level4195 } from "../../game/subLevelCode4/Level4195";
import { faced } from "../kit/faced";
import { type Face, hop, posing, shiver, shock, still } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { toilet } from "../kit/things";
import { mop } from "../kit/things/cleaners";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { shadowUnder } from "../scene/groundShadows";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { nearer } from "../scene/tall";

interface Patient {
	readonly asks: string;
	readonly thanks: string;
	readonly lacks: IconName | Picture;
	readonly color?: string;
	readonly face: Exclude<Face, "plain" | "friendly">;
	/** What is seen of it before and after. */
	readonly before?: () => string;
	readonly after?: () => string;
}

export default level(Level4195, () => {
	/** The middle of its seat, and the top of its tank. */
	const [SEAT, TOP] = [236, 62];
	const cushion = picture(
		"fluffy seat cover",
		130,
		90,
		() =>
			times(14, (i) => {
				const turn = (i * Math.PI) / 7;
				return disc(65 + 46 * Math.cos(turn), 45 + 27 * Math.sin(turn), 17, i % 2 ? "#ff9dc0" : "#ffb3d0");
			}) + oval(65, 45, 30, 13, "#e87fa6"),
	);
	const HINTS = [
		"吸盘给肚子胀的马桶，通一通",
		"毛垫子给怕冷的马桶",
		"卷纸给没纸的马桶，快！",
		"鲜花给发臭的马桶",
		"手电给怕黑的马桶",
		"礼帽给要喝喜酒的马桶",
		"刷子给三年没刷的马桶",
		"扳手给漏水的马桶",
		"水桶给停水的马桶",
		"皇冠给想当宝座的马桶",
	];
	const PATIENTS: readonly Patient[] = [
		{
			asks: "肚子胀……他把西瓜皮全倒进来了！",
			thanks: "咕噜——通了！咦，谁的手机？",
			lacks: "plunger",
			face: "sick",
			before: () => hang(icon("watermelon", 120), 165, SEAT - 14),
			after: () => hang(icon("mobile-phone", 70), 250, SEAT - 20),
		},
		{
			asks: "一到冬天，谁坐下都喊一声“啊！”",
			thanks: "毛茸茸！……哎，坐下就不走了？",
			lacks: cushion,
			color: "#cfe6fb",
			face: "freezing",
			before: () =>
				[
					[50, 90],
					[282, 120],
					[60, 300],
					[276, 290],
				]
					.map(([x, y]) => hang(icon("snowflake", 54), x, y))
					.join(""),
			after: () => hang(cushion, 165, SEAT + 22, 1.9),
		},
		{
			asks: "他喊了半小时，我一张也没有了……",
			thanks: "来了来了！……他已经用袜子了。",
			lacks: "roll-of-paper",
			face: "desperate",
			before: () =>
				line("M272 276V300M244 300H300", "#9aa5b1", 9) + hang(icon("sweat-droplets", 50), 44, 110),
			after: () => hang(icon("roll-of-paper", 100), 272, 300),
		},
		{
			asks: "大家进门都捏着鼻子，我好伤心。",
			thanks: "真香！现在他们都来拍照了。",
			lacks: "bouquet",
			color: "#e4ecc0",
			face: "sad",
			before: () =>
				line("M60 130q-18 -18 0 -36t0 -36M276 130q-18 -18 0 -36t0 -36", "#9db04a", 8) +
				hang(icon("fly", 50), 100, 40) +
				hang(icon("fly", 44), 246, 30),
			after: () => hang(icon("bouquet", 120), 165, TOP - 22),
		},
		{
			asks: "半夜黑乎乎的，他们总是瞄不准！",
			thanks: "亮了！……原来不是灯的问题。",
			lacks: "flashlight",
			color: "#9fa6d6",
			face: "cross",
			before: () => hang(icon("crescent-moon", 70), 280, 60),
			after: () => hang(icon("flashlight", 96), 254, SEAT - 16),
		},
		{
			asks: "今晚去喝喜酒，光着头不像话吧？",
			thanks: "真体面！新娘千万别坐我。",
			lacks: "top-hat",
			face: "shy",
			before: () => hang(icon("necktie", 90), 165, SEAT + 60),
			after: () => hang(icon("necktie", 90), 165, SEAT + 60) + hang(icon("top-hat", 120), 165, TOP - 30),
		},
		{
			asks: "三年没刷了。我一笑，客人就跑。",
			thanks: "刷白了！……等等，这是谁的牙刷？",
			lacks: "toothbrush",
			color: "#e6d5a8",
			face: "toothless",
			before: () =>
				[
					[80, 220, 20],
					[250, 250, 26],
					[120, 300, 18],
					[210, 330, 14],
					[90, 110, 12],
				]
					.map(([x, y, r]) => disc(x, y, r, "#a8803f"))
					.join(""),
			after: () => hang(icon("sparkles", 80), 270, 90) + hang(icon("sparkles", 60), 60, 260),
		},
		{
			asks: "滴答、滴答……我一哭，水费就涨。",
			thanks: "不漏了！省下的水费，分我一半？",
			lacks: "wrench",
			face: "crying",
			before: () =>
				oval(165, 420, 140, 18, "#8fd6f5") +
				times(6, (i) => shape(`M${60 + i * 42} ${330 + (i % 3) * 22}q12 18 0 26q-12 -8 0 -26z`, "#5fc0ee")),
		},
		{
			asks: "停水三天了，我渴得冒烟！",
			thanks: "咕咚咕咚……哗——！痛快！",
			lacks: "bucket",
			color: "#ecd9b8",
			face: "tired",
			before: () =>
				// Not a drop is left in its bowl.
				oval(164, 233, 103, 18, "#8d6f47") +
				line("M96 232l24 6l14 -10l26 12l20 -12l30 10l22 -8M148 240l-8 8M196 230l8 -10", "#5f4529", 4) +
				hang(icon("dashing-away", 70), 270, 50) +
				line("M110 270l16 20l-10 18M220 280l-12 20l14 16", "#b08a5a", 6),
			after: () => hang(icon("sweat-droplets", 100), 165, SEAT - 30),
		},
		{
			asks: "我本来是宝座，他们却拿我放拖把！",
			thanks: "都跪下！……不对，都坐下！",
			lacks: "crown",
			color: "#f6cf62",
			face: "angry",
			before: () => hang(mop(), 262, 190),
			after: () => hang(icon("crown", 130), 165, TOP - 26),
		},
	];
	/** Its face is on the lid. */
	const patient = (name: string, color: string | undefined, face: Patient["face"], more = "") =>
		faced(
			picture(name, 330, 500, () => at(0, 60, at(22, 30, markup(toilet({ open: true, color })), 1.5) + more)),
			face,
			0,
			28,
			9,
			-0.6,
		);
	/** He has been at it since the morning, and it shows. */
	const urgent = posing(
		{ handL: [22, 54], handR: [22, 54], legL: 10, legR: -10, lean: 3 },
		{ face: "straining", watches: "right" },
	);

	return {
		row: {
			configId: 4195,
			levelName: "马桶医院",
			title: "十个马桶来看病！\n听听谁缺什么，别错三次",
			time: 180,
			tipType: "D",
		},
		card: { at: [10, -20], width: 740 },
		...barScene(Level4195, {
			place: bathroom({ only: [], plain: true }),
			things: [
				motto("马桶医院"),
				nearer(
					person(
						"guan",
						"man-beard",
						{ clothes: "overalls", top: "red" },
						{
							idle: posing({ handL: [60, 60], handR: [96, 150] }, { face: "friendly", watches: "right" }),
							later: urgent,
							misses: shiver({ face: "desperate" }),
							closes: shock(),
						},
					)
						.at(-190, -265)
						.scaled(1.1),
					1.25,
				),
				PATIENTS.map(({ color, face, before, after }, i) => {
					const name = `ma_tong_${i + 1}`;
					const well = patient(`toilet ${i + 1} is well`, i === 6 ? "#ffffff" : color, "happy", after?.());
					return nearer(
						moving(name, patient(`toilet ${i + 1}`, color, face, before?.()), {
							idle: still(),
							idle2: hop({ shows: well }),
							go: hop({ shows: well }),
						}).at(178, -275),
						1.25,
					).hidden();
				}),
				moving(
					"qi",
					patient("toilet after work", "#f6cf62", "sly", hang(icon("crown", 130), 165, TOP - 26)),
					{
						idle: still(),
					},
				)
					.at(620, -275)
					// It walks, and its shadow goes with it.
					.holding(shadowUnder(0, 4, 300))
					.hidden(),
			],
			items: Object.fromEntries(
				PATIENTS.map(({ thanks, lacks }, i) => [
					`p${i + 1}`,
					{
						look: lacks,
						onto: `ma_tong_${i + 1}`,
						hint: HINTS[i],
						says: [[`ma_tong_${i + 1}`, thanks]] as const,
					},
				]),
			),
			voices: {
				guan: "man",
				qi: "monster",
				ma_tong_1: "man",
				ma_tong_2: "girl",
				ma_tong_3: "oldMan",
				ma_tong_4: "woman",
				ma_tong_5: "man",
				ma_tong_6: "boy",
				ma_tong_7: "oldMan",
				ma_tong_8: "girl",
				ma_tong_9: "woman",
				ma_tong_10: "monster",
			},
			lines: {
				...Object.fromEntries(PATIENTS.map(({ asks }, i) => [i + 1, [`ma_tong_${i + 1}`, asks] as const])),
				31: ["guan", "都治好了！……坏了，轮到我急了！"],
				32: ["qi", "大夫，我们下班了。"],
				33: ["guan", "别走！就坐一分钟——！"],
				34: ["guan", "错了三次！马桶们罢工了！"],
			},
		}),
	};
});
