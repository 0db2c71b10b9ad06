/*
 * Draws a field for a module id above the modules held in the store. Leaving the field dispatches
 * a request for that module's chapters. The field and the list share no props or local state, so a
 * result becomes visible by reaching the store.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { cachingChapter } from '@/features/courses/state/cache-chapters'
import { TYPES_CHAPTER_LOADING } from '@/features/courses/state/constants'
import { getModulesData } from '@/features/courses/state/slice'
import { IdField } from '../IdField'
import { Module } from './Module'

/** Loads any module of a course and shows its chapters without saving anything. */
export function PreviewCourse() {
  const modules = useAppSelector(getModulesData)
  return (
    <View style={styles.list}>
      <Input />
      {Object.values(modules).map(module => (
        <Module key={module.id} module={module} />
      ))}
    </View>
  )
}

function Input() {
  const dispatch = useAppDispatch()
  const [idModule, setIdModule] = useState('')
  const getModule = () => {
    // An empty field must stop here, because Number('') is 0 and would request module 0.
    if (!idModule) return
    // The request log shows the error.
    dispatch(cachingChapter(Number(idModule), TYPES_CHAPTER_LOADING.ALL)).catch(() => undefined)
  }
  return <IdField placeholder="ID module" value={idModule} onChangeText={setIdModule} onBlur={getModule} />
}

const styles = StyleSheet.create({ list: { gap: 15 } })
