/** What a list of skill levels belongs to. */
export enum SkillRowKind {
  Artefact,
  Constellation,
  Talent,
  Awakening,
  Ability,
  Skin,
}
