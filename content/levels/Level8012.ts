import type { Picture } from "../../engine";
import { Level8012 } from "../../game/subLevelCode8/Level8012";
import { beHit, greet, type HeadName, type Look, laugh, posing, rage, shock, talk } from "../kit/figures";
import { glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon, iconBody } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, cutTo, faint, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { curtain } from "../kit/things";
import { level } from "../level";
import { duel, hearts } from "../scene/duel";
import { person, stages } from "../scene/people";
import { talkCounter } from "../scene/replies";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/** A patient: his head and clothes, what the X-ray shows, and where: in the head or the belly. */
type Patient = readonly [head: HeadName, look: Look, found: IconName | Picture, where: "head" | "belly"];

export default level(Level8012, () => {
	/** He has swallowed it whole. */
	const melon = picture(
		"whole melon",
		32,
		32,
		() =>
			oval(16, 17, 15, 13.6, "#3fae5c") +
			line("M16 3.6L14.6 9L17 14L14.8 20L16.8 25L16 30.4", "#14713f", 2.6) +
			line("M9 5.6L6.6 11L8.4 16L6.2 21L9 28.2M23 5.6L25.4 11L23.6 16L25.8 21L23 28.2", "#14713f", 2.3) +
			line("M16 4Q16 .6 19.4 1", "#8a6a3a", 1.6) +
			faint(0.5, oval(11.4, 9, 1.6, 2.4, "#ffffff")),
	);

	const patients: readonly Patient[] = [
		["old-man", { clothes: "shirt", top: "teal", build: "fat" }, melon, "belly"],
		["man-cook", { clothes: "apron", top: "white", build: "fat" }, "alarm-clock", "belly"],
		["man-student", { clothes: "shirt", top: "navy" }, "musical-notes", "head"],
		["man", { clothes: "suit" }, "broken-heart", "belly"],
		["boy", { clothes: "tshirt", top: "orange" }, "bubbles", "belly"],
		["man-scientist", { clothes: "shirt", top: "green" }, "mobile-phone", "head"],
		["man-police-officer", { clothes: "uniform", top: "blue" }, "bed", "head"],
		["man-beard", { clothes: "sporty", top: "red" }, "money-with-wings", "belly"],
	];

	/** He stands behind it: all that is bone shines through, and whatever else is in there shines brighter. */
	const film = (found: IconName | Picture, where: "head" | "belly") => {
		const [flesh, bone] = ["#2f5479", "#a9cbe6"];
		const thing = () => (typeof found === "string" ? iconBody(found) : markup(found));
		const skull = () =>
			oval(150, 118, 104, 100, flesh) +
			shape("M112 196H188V250H112z", flesh) +
			line("M58 132A92 88 0 0 1 242 132", bone, 12) +
			shape("M84 168Q150 194 216 168L204 216Q150 240 96 216z", bone) +
			line("M98 200Q150 218 202 200M120 186v28M140 190v30M160 190v30M180 186v28", flesh, 4) +
			glow(150, 106, 84, 74, "#d9f1ff", 0.7, 0.3) +
			at(84, 36, thing(), 4.1);
		const belly = () =>
			shape("M34 250Q10 90 74 14H226Q290 90 266 250z", flesh) +
			times(10, (i) => box(140, 14 + i * 24, 20, 17, bone, 5)) +
			times(5, (i) => {
				const [y, half] = [34 + i * 40, 84 + Math.min(i, 3) * 9];
				return line(
					`M${150 - half} ${y + 22}Q${150 - half} ${y - 10} 142 ${y}M${150 + half} ${y + 22}Q${150 + half} ${y - 10} 158 ${y}`,
					bone,
					10,
				);
			}) +
			glow(150, 132, 112, 104, "#d9f1ff", 0.8, 0.3) +
			at(66, 46, thing(), 5.3);
		return picture(
			`film ${typeof found === "string" ? found : found.name}`,
			300,
			250,
			() =>
				box(0, 0, 300, 250, "#f7f4ee", 20) +
				cutTo(12, 12, 276, 226, box(0, 0, 300, 250, "#14294a") + (where === "head" ? skull() : belly())),
		);
	};
	/** It hangs from the ceiling, and leaves his face free. */
	const arm = picture(
		"arm of the film",
		40,
		760,
		() =>
			line("M20 0V740", "#7f93a0", 12) + line("M17 0V740", "#b4c4cd", 4) + box(4, 724, 32, 36, "#5f7480", 7),
	);
	/** Where his head is, and where his belly. */
	const HEIGHT = { head: 176, belly: -32 } as const;

	/** What patients give a good doctor. */
	const pennants = (count: number) =>
		picture(`${count} pennants`, 290, 200, () =>
			times(count, (i) =>
				at(
					4 + (i % 4) * 74,
					Math.floor(i / 4) * 102,
					shape("M0 6H62V78L31 94L0 78z", "#ffc93c") +
						shape("M4 6H58V70L31 84L4 70z", "#e0323c") +
						box(-4, 0, 70, 9, "#b5763f", 4) +
						at(14, 22, iconBody("glowing-star"), 1.06),
				),
			),
		);

	return {
		row: {
			configId: 8012,
			levelName: "调皮医生",
			title: "八个病人，同一个问题！\n看看片子，别乱开玩笑",
			time: 0,
			tipType: "E",
		},
		card: { at: [0, 90], width: 740 },
		clips: [effect("slap", "8001_42")],
		...duel(
			Level8012,
			{
				place: room({ wall: "#6fa3a8", floor: "#9fb4c4" }),
				things: [
					higher(stages("thanks", 8, pennants).at(-215, 300), 110),
					thing("curtain", curtain({ width: 800, height: 1120, color: "#c8384a" }))
						.at(0, 420)
						.hidden(),
					nearer(
						person(
							"role1",
							"old-man",
							{},
							{
								idle: posing(
									{ handL: [50, 60], handR: [50, 60], lean: -3, head: -5 },
									{ face: "worried", watches: "down left" },
								),
								"8012_80": shock({ length: 0.9 }),
								idle3: greet,
								idle4: rage,
							},
							Object.fromEntries(patients.map(([head, look], i) => [`nan${i + 1}`, { head, ...look }])),
						)
							.at(165, -215)
							.scaled(1.26),
						1.2,
					),
					patients.map(([, , found, where], i) =>
						nearer(
							thing(`z${i + 1}`, film(found, where))
								.at(165, HEIGHT[where])
								.holding(thing("", arm).at(122, 490)),
							1.2,
							-215,
						).hidden(),
					),
					thing("z9", film("zany-face", "head"))
						.at(165, 4)
						.scaled(1.25)
						.holding(thing("", arm).at(122, 490))
						.hidden(),
					nearer(
						person(
							"role2",
							"woman-curly-hair",
							{ clothes: "uniform", top: "white", wears: icon("stethoscope", 100) },
							{
								idle: posing(
									{ handL: [20, 66], handR: [112, 84], lean: 9, head: 6 },
									{ face: "laughing", watches: "right" },
								),
								talk,
								"8012": beHit,
								"8012_81": laugh,
							},
							{
								comedian: {
									clothes: "robe",
									top: "teal",
									wears: undefined,
									holds: icon("folding-hand-fan", 120),
								},
							},
						)
							.at(-190, -215)
							.scaled(1.2),
						1.2,
					),
					talkCounter(
						"#6fa8c9",
						[icon("pill", 84), -312],
						[icon("syringe", 112), -222],
						[icon("joker", 100), 300],
					),
					thing("microphone", icon("studio-microphone", 130)).at(-90, -130).hidden(),
				],
				bubbles: ["role1", "role2"],
				beside: [hearts(215)],
			},
			{
				voices: { role1: "man", role2: "woman" },
				asks: "role1",
				replies: "role2",
				rounds: [
					{
						ask: "医生，\n我这是怎么了？",
						replies: ["吃瓜要先切开", "恭喜，是个大胖小子", "别浇水，会发芽的"],
						right: 1,
						smile: "刀工要好",
					},
					{
						replies: ["肚子在喊你吃饭", "闹钟没电了，换电池", "你是钟变的，别装了"],
						right: 1,
						smile: "声音真大",
					},
					{
						replies: ["脑袋里住了个歌星", "耳朵装反了，拧一拧", "歌听多了，换一首"],
						right: 3,
						smile: "单曲循环害人",
					},
					{
						replies: ["心碎了？拿胶水粘", "失恋了，吃顿火锅", "换个新的，打八折"],
						right: 2,
						smile: "多放点辣",
					},
					{
						replies: ["你怀了一条小金鱼", "汽水喝多了，打个嗝", "肚子漏雨，带把伞"],
						right: 2,
						smile: "记得捂嘴",
					},
					{
						replies: ["脑袋没信号，举高点", "每天给头充两次电", "放下手机，抬抬头"],
						right: 3,
						smile: "脖子谢谢您",
					},
					{
						replies: ["头太重，卸下来放放", "困了，回家睡一觉", "把床搬出来就好了"],
						right: 2,
						smile: "枕头备好了",
					},
					{
						replies: ["没病，是钱包瘦了", "快开窗，让钱飞回来", "多吃硬币，补一补"],
						right: 1,
						smile: "这病最难治",
					},
				],
				lines: {
					27: ["role1", "你这是看病，还是说相声？"],
					28: ["role1", "难怪！下回我先吐籽！"],
					29: ["role1", "对呀，我光给别人做饭了！"],
					30: ["role1", "换一首……糟了，更好听！"],
					31: ["role1", "那我要双人套餐，一个人吃！"],
					32: ["role1", "嗝——好了！再来一瓶！"],
					33: ["role1", "抬头？哇，天花板真白！"],
					34: ["role1", "晚安，医生……呼……"],
					35: ["role1", "瘦了？那它比我厉害！"],
					36: ["role2", "八个都看完了！……咦，我这是怎么了？"],
				},
			},
		),
	};
});
